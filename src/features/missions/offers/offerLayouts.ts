/*
 * Describes how the window of an offer is laid out, keyed by the numeric type of the offer. The
 * entries state just what differs from a common base, and `layout` fills in the rest. Places come
 * from the kit's helpers, relative to an edge or the middle, and small builders add the width,
 * turn and delay of an amount. The table is built anew at each call, but within one table some
 * types share a single layout object.
 */
import type { Place } from '../../../engine/position.ts';
import { bottom, centerX, centerY, left, middle, right, top } from '../../../framework/ui/kit/places.ts';

/** Where an amount is written on the picture of a pack; a delayed one fades in. */
interface RewardPlace extends Place {
  width: number;
  rotation: number;
  delay?: number;
}

interface BadgePlace extends Place {
  width?: number;
  rotation?: number;
  largeFont?: true;
}

export interface OfferLayout {
  width: number;
  height: number;
  /** The picture of the pack. */
  offer: Place;
  font: 'MISSION_OFFER_REWARD' | 'MISSION_OFFER_REWARD2';
  /** By kinds of rewards, or by the codes of units. */
  rewards: Readonly<Record<string, RewardPlace>>;
  button: Place & { width: number; height: number };
  /** On phones held upright it is larger, and may need another place. */
  footNote: Place & { width: number; height: number; delay: number; enlargedY?: Place['y'] };
  badge?: BadgePlace;
  person?: { role: string; emotion?: string };
}

/**
 * The offsets count from the middle. So `amount(-535, -195, 170, -5)` is `middle(-535, -195)` with
 * width 170, a turn of -5 and a delay of 0, which means no wait.
 */
const amount = (dx: number, dy: number, width: number, rotation = 0, delay = 0): RewardPlace => ({
  ...middle(dx, dy),
  ...{ width, rotation, delay },
});
/**
 * For amounts that appear after the picture: width 240 and delay 0.8 are fixed, so `late(440,
 * -350, -2)` sets just the place and the turn.
 */
const late = (dx: number, dy: number, rotation = 0) => amount(dx, dy, 240, rotation, 0.8);

const base = (): OfferLayout => ({
  width: 800,
  height: 840,
  offer: middle(0, 0),
  font: 'MISSION_OFFER_REWARD2',
  rewards: {},
  button: { x: centerX(-5), y: bottom(-50), width: 300, height: 125 },
  footNote: { x: centerX(), y: bottom(-185), width: 920, height: 85, delay: 2.5 },
});

/**
 * Button and foot note are partial themselves, so an entry may move one of them without repeating
 * its size.
 */
type Own = Partial<Omit<OfferLayout, 'button' | 'footNote'>> & {
  button?: Partial<OfferLayout['button']>;
  footNote?: Partial<OfferLayout['footNote']>;
};

/**
 * Button and foot note are merged field by field, everything else is replaced whole. `button: { y:
 * bottom(-30) }` thus keeps x at `centerX(-5)` and the size 300 by 125, while `rewards` must be
 * given complete. An entry without `rewards` keeps the empty record and has no places for amounts.
 */
function layout({ button, footNote, ...own }: Own): OfferLayout {
  const all = base();
  return {
    ...all,
    ...own,
    button: { ...all.button, ...button },
    footNote: { ...all.footNote, ...footNote },
  };
}

const seller = { role: 'seller', emotion: 'idle' };
const captain = { role: 'capitannemo' };

/** By the types of offers. */
export const offerLayouts = (): Readonly<Record<number, OfferLayout>> => {
  // Serves types 7 and 8, whose packs hold different units. Both codes stand at the same place, so
  // either one finds it.
  const undersea = layout({
    width: 1600,
    offer: middle(0, 100),
    rewards: { underseapack: late(-625, -315), sea2pack: late(-625, -315), gold: late(673, -315) },
    button: { y: bottom(-30) },
  });
  // Shared by types 9 and 11, again with one code for each. The foot note keeps its base width of
  // 920 and its delay of 2.5.
  const snails = layout({
    width: 1600,
    person: captain,
    offer: middle(0, 5),
    rewards: { seasnailhouse: late(0, -325), drsnailhouse: late(0, -325) },
    button: { y: bottom(-50) },
    footNote: { y: centerY(-48), enlargedY: centerY(560), height: 90 },
  });
  const rapunzel = layout({
    width: 1650,
    offer: middle(0, 25),
    rewards: { energy: late(-477, -365), gold: late(477, -365) },
    button: { y: bottom(-50), height: 115 },
  });
  // The keys must match `type` in the offer records; a type without an entry here yields
  // undefined.
  return {
    1: layout({
      width: 1400,
      person: seller,
      font: 'MISSION_OFFER_REWARD',
      rewards: { energy: amount(-535, -195, 170, -5), worker: amount(535, -195, 170, 5) },
    }),
    2: layout({
      width: 1400,
      person: seller,
      font: 'MISSION_OFFER_REWARD',
      rewards: { energy: amount(-535, -195, 170, -5), coins: amount(535, -195, 170, 5) },
      button: { y: bottom(-95) },
    }),
    3: layout({ height: 740 }),
    4: layout({ badge: { x: left(66), y: top(-11), width: 125, rotation: 10 } }),
    5: layout({
      person: { role: 'hunter', emotion: 'happy' },
      offer: middle(0, 210),
      rewards: { bppointscrystal: amount(-284, -262, 250), coins: amount(273, -262, 250) },
      button: { x: centerX(-9), y: bottom(-60) },
      badge: { x: right(-22), y: top(-58), width: 125, rotation: 10 },
    }),
    6: layout({
      width: 1350,
      rewards: { dragonpack: late(-440, -370, 4), gold: late(440, -350, -2) },
      button: { y: bottom(-40) },
      badge: { ...middle(590, -232), width: 172 },
    }),
    7: undersea,
    8: undersea,
    9: snails,
    10: layout({
      width: 1650,
      offer: middle(0, 2),
      rewards: { hlpack: late(-604, -298), gold: late(608, -298) },
      button: { x: centerX(-197), y: bottom(-20) },
    }),
    11: snails,
    12: rapunzel,
    13: layout({
      width: 1650,
      offer: middle(0, -70),
      rewards: { xmpack: late(-609, -268), gold: late(621, -268) },
      button: { y: bottom(-20) },
    }),
    14: rapunzel,
    15: layout({
      width: 1650,
      rewards: { gold: amount(-228, -303, 220), coins: amount(340, -303, 220) },
      button: { x: centerX(60), y: bottom(-140) },
      badge: { x: right(-324), y: top(30), rotation: 15, largeFont: true },
    }),
  };
};
