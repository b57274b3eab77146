import { mirvane } from '../mirvane.ts';
import type { Skin, SkinSlots } from './SkinSlots.ts';
import { SKINS } from './skins.ts';

/** Features of the calendar that bring a skin to the merge boards. */
const MERGE_FEATURES = {
  xmas_skin: 'xmas',
  dragonia: 'dragonia',
  dragonia2: 'dragonia2',
  undersea: 'undersea',
  undersea2: 'undersea2',
};

/**
 * Answers how things look, sound and are called now. Nobody else tests for seasons or boards. The active skins are
 * chosen with each scene and stay until the next one.
 */
export class SkinManager {
  active: Skin[] = [];
  private readonly defaultSlots = SKINS.default!.slots;

  /** The first answer among the active skins, else the default one. Only `undefined` is no answer. */
  getSlot<Name extends keyof SkinSlots>(
    name: Name,
    ...argument: Parameters<SkinSlots[Name]>
  ): ReturnType<SkinSlots[Name]> | undefined {
    for (const { slots } of this.active) {
      const answer = slots[name]?.(...argument);
      if (answer !== undefined) return answer;
    }
    return this.defaultSlots[name]?.(...argument);
  }

  update(): void {
    const { config, travelBook, eventManager } = mirvane;
    const expedition = travelBook.getCurrentExpedition();
    const names =
      config.type === 'merge'
        ? [
            expedition && `${expedition.id}_expedition`,
            ...Object.entries(MERGE_FEATURES).map(
              ([feature, skin]) => eventManager.isActive(feature) && skin,
            ),
          ]
        : eventManager.listCurrentFeatures();
    this.active = names.flatMap((name) => (name && Object.hasOwn(SKINS, name) ? [SKINS[name]!] : []));
  }

  /** What the active skins need loaded; nothing when they need nothing. */
  getBundles(): string[] | undefined {
    const bundles = this.active.flatMap(({ bundle }) => bundle ?? []);
    return bundles.length > 0 ? bundles : undefined;
  }
}
