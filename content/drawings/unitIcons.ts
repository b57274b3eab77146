/*
 * Draws square icons for heroes, castles, sea families and fog by reusing their finished drawings,
 * so a redrawn unit changes its icon too. Heroes pass through `portrait`, which picks the limbs of
 * the head; families pass through `castle`, which takes one finished frame and hands it to
 * `shrunk`. It is worked out once on import, and `sets` gives the results out as two bundles.
 */
import type { Drawing, DrawingSet } from './Drawing.ts';
import { frames as fogs } from './fog.ts';
import * as k from './kit.ts';
import { sets as bamboo } from './units/bamboo.ts';
import { bear } from './units/heroes/bear.ts';
import { elf } from './units/heroes/elf.ts';
import { hunter } from './units/heroes/hunter.ts';
import { king } from './units/heroes/king.ts';
import { troll } from './units/heroes/troll.ts';
import { warlock } from './units/heroes/warlock.ts';
import { sets as sapphire } from './units/sapphire.ts';
import { sets as snow } from './units/snow.ts';
import { sets as stone } from './units/stone.ts';
import { sets as crabs } from './units/undersea/crabs.ts';
import { sets as fishes } from './units/undersea/fishes.ts';
import { sets as octopuses } from './units/undersea/octopuses.ts';
import { sets as seahorses } from './units/undersea/seahorses.ts';
import { sets as sharks } from './units/undersea/sharks.ts';
import { sets as monsters } from './units/undersea2/monsters.ts';
import { sets as shrimps } from './units/undersea2/shrimps.ts';
import { sets as turtles } from './units/undersea2/turtles.ts';
import { sets as wagon } from './units/wagon.ts';
import { sets as wood } from './units/wood.ts';

// Small signs of heroes and castles, made of the units themselves: what a fog waits for.

const SIZE = 96;

/** A hero's head with all that it wears, as large as fits around its face. */
const portrait = (hero: k.Limbs, scale = 0.66): Drawing => {
  // Only direct attachment counts: a limb whose `on` names another limb is left out, even if that
  // one sits on the head.
  const head = Object.entries(hero).filter(([name, { on }]) => name === 'head' || on === 'head');
  // The shift grows with the scale, so the point 128 above the hero's origin stays central: 84.48
  // at 0.66, 71.68 at 0.56.
  return k.fitted(SIZE, SIZE, k.at(0, 128 * scale, k.posed(Object.fromEntries(head)), { scale }));
};

const shrunk = ({ width, height, svg }: Drawing): Drawing => {
  // The longer side becomes 96: a 180 by 250 drawing gets 0.384 and is 69.12 wide. Smaller
  // drawings are enlarged.
  const scale = SIZE / Math.max(width, height);
  return k.icon(SIZE, SIZE, k.at((-width * scale) / 2, (-height * scale) / 2, svg, { scale }));
};

/** The family's last stage. */
const castle = (code: string, sets: DrawingSet[]): Drawing => {
  // An unknown code makes `find` return undefined, and the destructuring then throws during
  // import.
  const { frames } = sets.find(({ bundle }) => bundle === `unit_${code}`)!;
  return shrunk(Object.values(frames!).at(-1)!);
};

/**
 * Each key serves twice, in the bundle name looked up and in the icon's frame name.
 */
const ofTheSea = {
  seacrab: crabs,
  seafishes: fishes,
  seashark: sharks,
  seaoctopus: octopuses,
  seahorse: seahorses,
  sealochness: monsters,
  seaturtle: turtles,
  seashrimps: shrimps,
};

export const sets: DrawingSet[] = [
  {
    bundle: 'undersea',
    frames: Object.fromEntries(
      Object.entries(ofTheSea).map(([code, drawn]) => [`small_icon_family_${code}`, castle(code, drawn)]),
    ),
  },
  {
    bundle: 'unit_icons',
    injectTo: ['game'],
    frames: {
      fog_icon_png: shrunk(fogs.fog1_png!),
      small_icon_bear: portrait(bear),
      small_icon_elf: portrait(elf),
      small_icon_hunter: portrait(hunter),
      small_icon_king: portrait(king, 0.6),
      small_icon_troll: portrait(troll),
      small_icon_warlock: portrait(warlock, 0.56),
      small_icon_castle_wood: castle('wood', wood),
      small_icon_castle_stone: castle('stone', stone),
      small_icon_castle_wagon: castle('wagon', wagon),
      small_icon_castle_bamboo: castle('bamboo', bamboo),
      small_icon_castle_sapphire: castle('sapphire', sapphire),
      small_icon_castle_snow: castle('snow', snow),
    },
  },
];
