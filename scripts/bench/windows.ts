/*
 * Fills the shared mirvane object with what windows reach for, so that they can be made without
 * starting the game. Real objects stand beside small substitutes that do nothing or give a fixed
 * answer. Await it before making a window, since the font is loaded first.
 */
import { Environment } from '../../src/boot/Environment.ts';
import { EventEmitter } from '../../src/engine/EventEmitter.ts';
import { Metha } from '../../src/framework/core/Metha.ts';
import { Scenes } from '../../src/framework/core/Scenes.ts';
import { TooltipManager } from '../../src/framework/ui/views/TooltipManager.ts';
import { WideMode } from '../../src/framework/ui/WideMode.ts';
import { Windows } from '../../src/framework/ui/windows/Windows.ts';
import { type Mirvane, mirvane } from '../../src/mirvane.ts';
import { prepareServices } from './island.ts';
import { loadFont } from './labels.ts';

/** What every window asks. All bundles are there. */
export async function prepareWindows(): Promise<void> {
  await loadFont();
  prepareServices();
  const nothing = () => {};
  // Replaces whatever already has one of these names, so it has to come after prepareServices.
  Object.assign(mirvane, {
    tooltipManager: new TooltipManager(),
    eventBus: new EventEmitter(),
    environment: new Environment(),
    wideMode: new WideMode(),
    windows: new Windows(),
    meta: new Metha(),
    scenes: new Scenes(),
    audio: { playSound: nothing },
    playSession: { notifyActive: nothing },
    gameModes: {},
    offerManager: { findOffer: nothing },
    unitsLibrary: { getUnitName: () => 'Treasure' },
    bundleLoader: {
      // Calls back before it returns, so no window waits for a bundle.
      loadBundles: (_names: string[], { onSuccess }: { onSuccess(): void }) => onSuccess(),
      getHandle: nothing,
      isLoaded: () => true,
    },
  } as unknown as Partial<Mirvane>);
}
