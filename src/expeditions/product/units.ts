/*
 * Sets how units rest and where they stand. The animation turns and the library's anchor points
 * are written here, while the ground anchors come in from the caller as drawn data. Everything
 * ends up in the shared styles tables, the anchors laid over what is there and the animations put
 * in its place.
 */
import { override } from '../../boot/base/overriding.ts';
import { styles } from '../../boot/base/styles.ts';
import type { UnitAnchors } from '../../boot/resources/formats.ts';

type IdleSet = Record<string, number>;

/**
 * The turns add up to 1000, so each of the two animations gets one turn in ten and idling the
 * other eight.
 */
const HERO: IdleSet = { animation: 100, animation2: 100, idle: 800 };
const GENERATOR: IdleSet = { animation: 100, idle: 1000 };
const GLITTER: IdleSet = { animation: 100, idle: 1800 };

/**
 * Both ends count: stages(2, 5, GLITTER) has the length 5 - 2 + 1 = 4 and gives stage2 to stage5.
 * They share one set object, so a write to one stage's set would show in the others.
 */
const stages = (from: number, to: number, set: IdleSet): Record<string, IdleSet> =>
  Object.fromEntries(Array.from({ length: to - from + 1 }, (_, i) => [`stage${from + i}`, set]));

/** What resting units play: of so many turns, how many each animation gets. */
export const unitAnimations: Readonly<typeof styles.UnitAnimations> = {
  dwarf: { stage2: HERO },
  king: { stage4: HERO },
  bear: { stage7: HERO },
  elf: { stage7: HERO },
  warlock: { stage8: HERO },
  troll: { stage9: HERO },
  knight: { stage11: { animation: 100, idle: 900 } },
  wands: {
    stage1: { animation: 100, animation2: 50, animation3: 50, idle: 3600 },
    ...stages(2, 5, GLITTER),
    stage6: { idle: 1000 },
  },
  lava: { stage2: { animation: 200, idle: 800 } },
  woodgenerator: stages(1, 3, GENERATOR),
  stonegenerator: stages(1, 3, GENERATOR),
  wagongenerator: stages(1, 3, GENERATOR),
  bamboogenerator: stages(1, 3, GENERATOR),
  sapphiregenerator: stages(1, 3, GENERATOR),
  worker: { stage5: { idle: 900 } },
  seafisherman: { stage8: HERO },
};

/** The library shows some units by another point than the one they stand on. */
const libraryAnchors: typeof styles.UnitAnchors = {
  lava: {
    stage3: { library: { anchorX: 0.5, anchorY: 0.64 } },
    stage4: { library: { anchorX: 0.46, anchorY: 0.6 } },
    stage6: { library: { anchorX: 0.45, anchorY: 0.58 } },
  },
  sand: {
    stage2: { library: { anchorX: 0.34 } },
    stage4: { library: { anchorX: 0.41 } },
    stage7: { library: { anchorX: 0.38 } },
    stage8: { library: { anchorX: 0.48 } },
  },
  energycup: {
    stage1: { library: { anchorX: 0.45, anchorY: 0.49 } },
    stage2: { library: { anchorX: 0.38, anchorY: 0.44 } },
    stage3: { library: { anchorX: 0.46, anchorY: 0.46 } },
  },
};

/** The drawings say where each unit touches the ground. */
export function installUnitStyles(drawn: UnitAnchors): void {
  override(styles.UnitAnchors, libraryAnchors);
  addUnitAnchors(drawn);
  // Replaces the whole table. The copy keeps later writes to styles away from the exported
  // constant.
  styles.UnitAnimations = structuredClone(unitAnimations);
}

export function addUnitAnchors(drawn: UnitAnchors): void {
  override(styles.UnitAnchors, drawn);
}
