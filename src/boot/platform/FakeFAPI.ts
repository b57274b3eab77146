import type { OkKit } from './kits.ts';

/** Stands in for the kit of the OK network when it does not load. It does nothing and never answers. */
export const FakeFAPI: OkKit = {
  UI: {
    getPageInfo() {},
    showInvite() {},
    showNotification() {},
    postMediatopic() {},
    setWindowSize() {},
    showPayment() {},
    joinGroup() {},
  },
  invokeUIMethod() {},
  Util: { getRequestParameters: () => ({}) },
  Client: { call() {} },
};
