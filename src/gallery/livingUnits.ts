/*
 * Draws units as animated figures, one row for each unit and one column for each animation that
 * its spine has. The tables below name units by code and stage, and the list of sections at the
 * end cuts them into pieces that are shown together. Bundles are loaded before the first spine is
 * made, because the names of the animations are read from the spine itself.
 */
import { Node } from '../engine/Node.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import { getUnitStyles, UnitIconJson } from '../map2d/view/unitPictures.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

/**
 * Stages are counted from 1 here, while the units of the game count them from 0; rows takes one
 * off.
 */
type UnitStage = readonly [code: string, stage: number];

/** Units in rows, each doing everything that it can. */
const rows = (name: string, units: readonly UnitStage[], width: number, height: number): GallerySection => ({
  name,
  async build(stage) {
    // One bundle for each entry, such as unit_dwarf for dwarf. A unit listed in several stages
    // brings the same name several times.
    await loadBundles(units.map(([code]) => `unit_${code}`));
    units.forEach(([code, number], row) => {
      const unit = { code, stage: number - 1 };
      // This spine is made only to list the animations and is never put on the stage.
      const names = new Spine(UnitIconJson(unit)!).listAnimations();
      names.forEach((animation, column) => {
        const place = stage.addChild(new Node());
        // Columns are centred in their width, and rows go down from the top. With 250 by 290 the
        // first figure stands at x 125 and 260 below the top, the one to its right at x 375, and
        // the next row 290 lower.
        place.setPosition(width * (column + 0.5), stage.height - height * (row + 1) + 30);
        // Every animation needs a spine of its own, since all of them play at the same time.
        const spine = place.addChild(new Spine(UnitIconJson(unit)!));
        const { anchorX, anchorY } = getUnitStyles(unit);
        spine.setAnchorPoint(anchorX, anchorY);
        // The last argument repeats the animation, so the figures keep moving as long as the
        // section is open.
        spine.setAnimation(0, animation, true);
      });
    });
  },
});

/**
 * All stages from the first to the last: stages('wands', 6) gives wands 1, 2 and so on up to wands
 * 6.
 */
const stages = (code: string, last: number) =>
  Array.from({ length: last }, (_, index): UnitStage => [code, index + 1]);

/**
 * The const assertion keeps each entry a pair of code and stage; without it the entries would be
 * plain arrays of strings and numbers, which do not fit UnitStage.
 */
const heroes = [
  ['dwarf', 2],
  ['king', 4],
  ['bear', 7],
  ['elf', 7],
  ['warlock', 8],
  ['troll', 9],
  ['knight', 11],
  ['hunter', 11],
  ['centaur', 10],
  ['gnomes', 11],
  ['shark', 11],
] as const;

const dragons = [
  ['dragonblue', 2],
  ['dragongreen', 4],
  ['dragonyellow', 6],
  ['dragonred', 7],
  ['dragonruby', 4],
  ['dragonpack', 1],
  ['dryeti', 8],
  ['drelf', 11],
] as const;

const divers = [
  ['sealisa', 2],
  ['sealumberjack', 4],
  ['sealittlegirl', 6],
  ['seagranny', 7],
  ['seafisherman', 8],
  ['seascout', 11],
  ['walrusruby', 4],
  ['underseapack', 1],
  ['sea2capitannemo', 13],
] as const;

const guests = [
  ['rprapunzel', 8],
  ['rpprince', 1],
  ['rpprincehero', 8],
  ['rpcentaur', 1],
] as const;

const snowed = [
  ['xmcookie', 2],
  ['xmsanta', 4],
  ['xmsnowman', 6],
  ['xmdeer', 7],
  ['xmyeti', 8],
  ['xmelf', 11],
  ['xmhunter', 12],
  ['xmpenguin', 4],
  ['xmpack', 1],
  ['xmgnome', 1],
  ['xmlamberjack', 1],
  ['xmplane', 5],
] as const;

const village = [
  ['hlfranky', 2],
  ['hlwitch', 5],
  ['hlskeleton', 8],
  ['hlscarecrow', 10],
  ['hlpack', 1],
] as const;

const farmers = [
  ['fmking', 1],
  ['fmbear', 3],
  ['fmelf', 4],
  ['fmwarlock', 5],
  ['fmtroll', 6],
  ['fmknight', 7],
] as const;

/**
 * The same code may stand here twice with different stages, and each gets its own row.
 */
const machines = [
  ['rprapuncust', 1],
  ['rprapuncust', 2],
  ['rpcrane', 3],
  ['rppress', 3],
  ['rptrolley', 5],
] as const;

/**
 * The slices of one table must join without a gap: heroes are cut at 4 and 8, which gives four,
 * four and three rows. The last slice is open, so a unit added at the end of a table appears there
 * without a change here, though the stage has to have room for one more row.
 */
export const livingUnitsSections = [
  rows('village', village, 250, 290),
  rows('farmers-1', farmers.slice(0, 3), 280, 330),
  rows('farmers-2', farmers.slice(3), 280, 330),
  rows('snow-1', snowed.slice(0, 4), 250, 290),
  rows('snow-2', snowed.slice(4, 8), 250, 290),
  rows('snow-3', snowed.slice(8), 250, 290),
  rows('tower-guests', guests, 220, 290),
  rows('tower-machines', machines, 300, 330),
  rows('heroes-1', heroes.slice(0, 4), 220, 290),
  rows('heroes-2', heroes.slice(4, 8), 220, 290),
  rows('heroes-3', heroes.slice(8), 220, 290),
  rows('dragons-1', dragons.slice(0, 4), 320, 290),
  rows('dragons-2', dragons.slice(4), 320, 290),
  rows('divers-1', divers.slice(0, 5), 260, 240),
  rows('divers-2', divers.slice(5), 260, 260),
  rows(
    'undersea-yards',
    [
      ...['seacrab', 'seafishes', 'seashark'].map((code): UnitStage => [`${code}generator`, 1]),
      ['seafactory', 1],
    ],
    420,
    380,
  ),
  rows(
    'undersea-people',
    ['searudolf', 'seaportal', 'seagiftgenerator', 'seashop'].map((code) => [code, 1]),
    380,
    330,
  ),
  rows('wands', stages('wands', 6), 180, 210),
  rows(
    'tools',
    [
      ['lava', 2],
      ['worker', 5],
      ['xmworker', 5],
    ],
    220,
    250,
  ),
  rows(
    'blown-up',
    [
      ['ruins', 1],
      ['xmruins', 1],
    ],
    420,
    420,
  ),
  rows('barrels', stages('barrel', 5), 300, 300),
  rows(
    'dragonia-yards',
    ['drstonegenerator', 'drsapphiregenerator', 'drsledgenerator', 'drcastlegenerator'].map((code) => [
      code,
      1,
    ]),
    420,
    420,
  ),
  rows('dragonia-places', [...stages('drhouse', 3), ['drfactory', 1], ['drportal', 1]], 420, 420),
  rows(
    'dragonia-people',
    ['drshop', 'drrudolf', 'drgiftgenerator'].map((code) => [code, 1]),
    260,
    280,
  ),
  ...['wood', 'stone', 'wagon', 'bamboo', 'sapphire'].map((name) =>
    rows(`${name}generator`, stages(`${name}generator`, 3), 400, 420),
  ),
];
