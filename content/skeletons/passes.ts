/*
 * Builds the moving pictures around the passes: tickets, header scenes, sidebar icons and the
 * points on the board. A rig lists parts with their places and art, and its animations address
 * those parts by key. That is why mainIcon puts its house or crystal under the key star: the hop
 * and pulse taken over from passIcon go on working. The journey scenes borrow finished unit
 * drawings through unitOf, which fits them to a height and stands them on their foot. All of it is
 * computed while the module loads, so a wrong unit code or stage stops the import.
 */
import { boundsOf } from '../drawings/bounds.ts';
import type { DrawingSet } from '../drawings/Drawing.ts';
import * as k from '../drawings/kit.ts';
import { sets as fireDragons } from '../drawings/units/dragonia/red.ts';
import { sets as youngDragons } from '../drawings/units/dragonia/yellow.ts';
import { sets as villagers } from '../drawings/units/halloween/franky.ts';
import { sets as bones } from '../drawings/units/halloween/skeleton.ts';
import { sets as heroines } from '../drawings/units/rapunzel/heroine.ts';
import { sets as machines } from '../drawings/units/rapunzel/machines.ts';
import { sets as princes } from '../drawings/units/rapunzel/prince.ts';
import { sets as workshop } from '../drawings/units/rapunzel/workshop.ts';
import { sets as crabs } from '../drawings/units/undersea/crabs.ts';
import { sets as divers } from '../drawings/units/undersea/lisa.ts';
import { sets as octopuses } from '../drawings/units/undersea/octopuses.ts';
import { sets as monsters } from '../drawings/units/undersea2/monsters.ts';
import { sets as captains } from '../drawings/units/undersea2/nemo.ts';
import { sets as turtles } from '../drawings/units/undersea2/turtles.ts';
import { sets as bearers } from '../drawings/units/xmas/santa.ts';
import { sets as snowmen } from '../drawings/units/xmas/snowman.ts';
import { breathe, float, hop, poses, pulse, sway } from './moves.ts';
import { movement, type Rig, type SkeletonSet } from './rig.ts';

/** A slip of paper with two notches, a rim and a star. */
const slip = (paint: k.Paint, rim: k.Paint, sign: k.Paint): k.Art => [
  k.body(k.rect(-72, -42, 144, 84, 14), rim, { line: 5, depth: 6 }),
  k.body(k.rect(-60, -31, 120, 62, 8), paint, { line: 3 }),
  [-1, 1].map((side) => k.body(k.circle(side * 72, 0, 12), 'parchment', { line: 4, depth: 2 })),
  [-40, 40].map((x) => k.stroke(k.line([x, -24], [x, 24]), rim, 3)),
  k.goldStar(24),
  k.stroke(k.star(0, 0, 25, 5, 0.5), sign, 2.5, 'line', 0.7),
];

/** The bought ticket glitters, the free one only sways. */
const ticket: Rig = {
  size: [190, 150],
  parts: {
    gold: { art: k.at(0, 0, slip('lemon', 'gold', 'umber'), { rotate: -10 }) },
    plain: { art: { plain: k.at(0, 0, slip('sky', 'sea', 'night'), { rotate: -10 }) }, hidden: true },
    spark: { on: 'gold', at: [48, -38], art: k.sparkle(20, 'cream') },
    spark2: { on: 'gold', at: [-50, 30], art: k.sparkle(15, 'cream') },
  },
  animations: {
    animation: movement(
      3,
      sway('gold', { turn: 3 }),
      poses(
        'spark',
        [0, { scale: 0 }],
        [0.5, { scale: 1, turn: 40 }],
        [1, { scale: 0, turn: 80 }, 'hold'],
        [3, { scale: 0 }],
      ),
      poses(
        'spark2',
        [0, { scale: 0 }, 'hold'],
        [1.4, { scale: 0 }],
        [1.9, { scale: 1, turn: 40 }],
        [2.4, { scale: 0, turn: 80 }, 'hold'],
        [3, { scale: 0 }],
      ),
    ),
    animation2: movement(
      3,
      { part: 'gold', pictures: [[0, null]] },
      { part: 'spark', pictures: [[0, null]] },
      { part: 'spark2', pictures: [[0, null]] },
      { part: 'plain', pictures: [[0, 'plain']] },
      sway('plain', { turn: 3 }),
    ),
  },
};

/** A house or a market at the left end of the header: at the right one stands what is sold beside the pass. */
const land = (building: k.Art): Rig => ({
  size: [200, 190],
  parts: {
    tree: { at: [-58, 90], art: k.tree(120) },
    building: { at: [6, 84], art: building },
  },
  animations: { animation: movement(5, sway('tree', { turn: 1.5 }), pulse('building', 0.02)) },
});

/** A unit of the board on its foot, so high. */
function unitOf(sets: readonly DrawingSet[], code: string, stage: number, height: number): k.Art {
  // The code has to belong to the list that is handed in, since no other list is searched:
  // 'seacrab' looks for the bundle unit_seacrab among the crabs. The exclamation marks check
  // nothing at run time, so a code that is not found throws here.
  const frames = sets.find(({ bundle }) => bundle === `unit_${code}`)!.frames!;
  // The stage is joined to the code without a separator: 'sealisa' and 2 give unit_sealisa2.
  const drawing = frames[`unit_${code}${stage}`]!;
  const { x, y } = drawing.foot!;
  // One factor serves both directions, so the proportions stay. A drawing 200 high that is wanted
  // at 160 gets 0.8.
  const scale = height / drawing.height;
  // The foot is given in the drawing's own measure, so it is scaled before it is taken away. With
  // a foot at 50, 190 and a scale of 0.8 the shift is -40, -152, and the foot comes to rest on the
  // origin. Without the factor, units of different scale would stand at different heights.
  return k.at(-x * scale, -y * scale, drawing.svg, { scale });
}

/** Nothing at the sides reaches further from the middle: on phones the frame begins there. */
const EDGE = 430;
/**
 * Who is met on a journey stands on both sides of the way up, two each, on a strip of its ground. The first is the
 * outer one.
 */
const journey = (ground: k.Paint, left: [k.Art, k.Art], right: [k.Art, k.Art]): Rig => {
  // One hill serves both sides. The outer units are placed by their drawn bounds and not by their
  // foot: one whose left bound is -50 gets x = -430 + 50 = -380, so that its edge just touches
  // -430 however wide it is. The inner ones have a fixed x of 298 to either side. In the movement
  // the even indexes, which are the outer units, sway, while the inner ones hop at 2 and at 4
  // seconds. The last hop ends at 4.5, within the 5 seconds of the loop.
  const hill = k.body(k.path('M-112 3C-72 -20 72 -20 112 3Z'), ground);
  return {
    size: [880, 190],
    parts: {
      hill: { at: [-334, 88], art: hill },
      hill2: { at: [334, 88], art: hill },
      left: { at: [-EDGE - boundsOf(k.art(left[0])).left, 80], art: left[0] },
      left2: { at: [-298, 84], art: left[1] },
      right: { at: [EDGE - boundsOf(k.art(right[0])).right, 80], art: right[0] },
      right2: { at: [298, 84], art: right[1] },
    },
    animations: {
      animation: movement(
        5,
        ['left', 'left2', 'right', 'right2'].map((part, index) => [
          breathe(part, 0.014, { times: 2, late: index * 0.2 }),
          index % 2 ? hop(part, { at: 1 + index, height: 9, length: 0.5 }) : sway(part, { turn: 1 }),
        ]),
      ),
    },
  };
};

/**
 * The house is raised by 14 here and then placed again by whoever uses it: the header puts it at
 * 84, which makes 70, and the sidebar icon lowers it by 12, which leaves -2. A change of the 14
 * moves both.
 */
const house = (roof: k.Paint) =>
  k.at(0, -14, k.house({ w: 0.5, d: 0.5, h: 34 }, { roof, rise: 34, left: k.door() }));

/** The star climbs the ladder, and hops on top. */
const passIcon: Rig = {
  size: [150, 150],
  parts: {
    ladder: { at: [0, 62], art: k.at(0, 0, k.ladder(112, 0, 44)) },
    star: { at: [0, -22], art: k.goldStar(40) },
  },
  animations: {
    animation: movement(1.6, hop('star', { at: 0.4, height: 20, length: 0.6 }), pulse('star', 0.05)),
  },
};

/** The same on the main board, on a ground of its own. */
const mainIcon = (top: k.Art): Rig => ({
  ...passIcon,
  parts: { ...passIcon.parts, star: { at: [0, -22], art: top } },
});

/** Points that a unit carries. */
const points: Rig = {
  size: [84, 84],
  parts: { star: { art: [k.glow(0, 0, 40, 'lemon', 0.7), k.goldStar(27)] } },
  animations: { idle: movement(2, float('star', 5), pulse('star', 0.05)) },
};

/** The same while there is a market: the more they are, the larger is the crystal. */
const sparkles = (size: number) =>
  movement(
    2,
    float('crystal', 5),
    poses('crystal', [0, { scale: size }], [1, { scale: size + 0.05 }], [2, { scale: size }]),
  );

/**
 * Only the size comes from points. The spread is shallow, so parts and animations are replaced as
 * a whole, and neither the star nor idle is left over. The crystal is lowered by 29, half of its
 * 58, just as the sidebar icon lowers its own by 40, half of 80. Each of the three animations
 * swells by 0.05 in the middle and returns to its first scale at 2 seconds, so it can repeat
 * without a jump.
 */
const salePoints: Rig = {
  ...points,
  parts: { crystal: { art: [k.glow(0, 0, 40, 'violet', 0.7), k.at(0, 29, k.crystal(58, 32, 'violet'))] } },
  animations: { '1_idle': sparkles(0.8), '2_idle': sparkles(0.95), '3_idle': sparkles(1.1) },
};

/**
 * In each pair the outer unit comes first and is the tall one, 130 to 166 high, and the inner one
 * is 56 to 84. Swapped, the small unit would stand at the edge and the tall one near the middle.
 * One list can hold several units: rpcentaur and rpcampaign both come from workshop, and xmcookie
 * is found among the bearers, not the snowmen. The bundles sidebar and merge get skeletons from
 * other modules too, under names that differ from these.
 */
export const sets: SkeletonSet[] = [
  { bundle: 'passtickets', skeletons: { ticket_json: ticket } },
  {
    bundle: 'expeditionpass_undersea',
    skeletons: {
      top_bg: journey(
        k.mix('water', 'sand', 0.5),
        [unitOf(divers, 'sealisa', 2, 160), unitOf(crabs, 'seacrab', 2, 60)],
        [unitOf(octopuses, 'seaoctopus', 6, 140), unitOf(crabs, 'seacrab', 3, 76)],
      ),
    },
  },
  {
    bundle: 'expeditionpass_undersea2',
    skeletons: {
      top_bg: journey(
        k.mix('plum', 'slate', 0.45),
        [unitOf(captains, 'sea2capitannemo', 13, 160), unitOf(turtles, 'seaturtle', 3, 60)],
        [unitOf(monsters, 'sealochness', 6, 130), unitOf(turtles, 'seaturtle', 2, 66)],
      ),
    },
  },
  {
    bundle: 'expeditionpass_dragonia',
    skeletons: {
      top_bg: journey(
        k.mix('clay', 'copper', 0.4),
        [unitOf(fireDragons, 'dragonred', 7, 150), unitOf(fireDragons, 'dragonred', 3, 70)],
        [unitOf(youngDragons, 'dragonyellow', 6, 146), unitOf(youngDragons, 'dragonyellow', 3, 78)],
      ),
    },
  },
  {
    bundle: 'expeditionpass_rapunzel',
    skeletons: {
      top_bg: journey(
        k.mix('mint', 'moss', 0.5),
        [unitOf(heroines, 'rprapunzel', 7, 166), unitOf(heroines, 'rprapunzel', 2, 58)],
        [unitOf(princes, 'rpprince', 1, 146), unitOf(heroines, 'rprapunzel', 6, 78)],
      ),
    },
  },
  {
    bundle: 'expeditionpass_rapunzel2',
    skeletons: {
      top_bg: journey(
        k.mix('lilac', 'slate', 0.4),
        [unitOf(workshop, 'rpcentaur', 1, 150), unitOf(workshop, 'rpcampaign', 1, 56)],
        [unitOf(machines, 'rptrolley', 5, 150), unitOf(workshop, 'rpcampaign', 7, 72)],
      ),
    },
  },
  {
    bundle: 'expeditionpass_xmas',
    skeletons: {
      top_bg: journey(
        k.snow,
        [unitOf(bearers, 'xmsanta', 4, 160), unitOf(bearers, 'xmsanta', 2, 62)],
        [unitOf(snowmen, 'xmsnowman', 6, 160), unitOf(bearers, 'xmcookie', 2, 84)],
      ),
    },
  },
  {
    bundle: 'expeditionpass_halloween',
    skeletons: {
      top_bg: journey(
        k.mix('plum', 'slate', 0.4),
        [unitOf(villagers, 'hlfranky', 2, 160), unitOf(bones, 'hlskeleton', 2, 60)],
        [unitOf(bones, 'hlskeleton', 8, 160), unitOf(bones, 'hlskeleton', 5, 76)],
      ),
    },
  },
  { bundle: 'pass', skeletons: { top_bg: land(house('red')) } },
  { bundle: 'salepass', skeletons: { top_bg: land(k.stall(84)) } },
  {
    bundle: 'sidebar',
    skeletons: {
      expedition_buildpass_icon_json: passIcon,
      buildpass_icon_json: mainIcon(k.at(0, 12, house('red'))),
      salepass_icon_json: mainIcon(k.at(0, 40, k.crystal(80, 44, 'violet'))),
    },
  },
  { bundle: 'merge', skeletons: { buildpass_point: points, salepass_point: salePoints } },
];
