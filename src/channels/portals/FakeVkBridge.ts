import type { BridgeListener, VkBridge } from '../../boot/platform/portalKits.ts';

const callbacks = new Set<BridgeListener>();

/** Stands in for the bridge of VK when it does not load: it refuses everything. */
export const FakeVkBridge: VkBridge = {
  isWebView: false,
  async send(method) {
    for (const callback of [...callbacks]) callback({ detail: { type: `${method}Failed` } });
    return {};
  },
  subscribe: (listener) => void callbacks.add(listener),
  unsubscribe: (listener) => void callbacks.delete(listener),
};
