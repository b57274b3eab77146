import { wait } from '../../engine/util/callbacks.ts';
import { mirvane } from '../../mirvane.ts';
import type { BundleRequest, Handle } from './BundleLoader.ts';

/** The bundles that somebody has asked for, and lets go together. */
export class HeldBundles {
  private readonly handles = new Map<string, Handle | undefined>();

  load(names: readonly string[], request: BundleRequest<void>): void {
    const { bundleLoader } = mirvane;
    const onSuccess = wait(2, () => request.onSuccess?.());
    bundleLoader.loadBundles(names, { ...request, onSuccess });
    for (const name of names) this.handles.set(name, bundleLoader.getHandle(name));
    onSuccess();
  }

  /** One that did not come is nobody's, and may be on its way to somebody else by now. */
  release(): void {
    const { bundleLoader } = mirvane;
    for (const [name, handle] of this.handles)
      if (handle && bundleLoader.getHandle(name) === handle) bundleLoader.deleteBundle(name);
    this.handles.clear();
  }
}
