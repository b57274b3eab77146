/*
 * Reads the pictures of a board, drawn in letters, into a level, and checks them on the way. The
 * ground sets the size; terrain, fog, places and units follow in this order, since fog fills the
 * regions and the keys that claims are compared with, and places must have claimed their cells
 * before units come. Each claim is noted in one shared map, which the check of the blocks reads at
 * the end. Nothing here stops at a mistake: problems are added to the caller's list, and a level
 * is returned even so, which is only fit for use if the list stayed empty.
 */
import type { BoardSource, Picture } from '../../content/boards/BoardSource.ts';
import type { Point } from '../../src/engine/geometry.ts';
import { CELL_HEIGHT, SLOPES } from '../../src/map2d/iso.ts';
import type { Region } from '../../src/map2d/Map2d.ts';
import { TERRAIN_GREEN, TERRAINS } from '../../src/map2d/terrains.ts';
import type { DecoratorRecord } from '../../src/map2d/view/Map2dDecorator.ts';
import { prepareVisibleBox, VISIBLE_BOX, type VisibleBox } from '../../src/map2d/visibleBox.ts';
import type { Families } from '../../src/units/families/Families.ts';
import type { Shape, UnitReference } from '../../src/units/families/StageRecord.ts';
import { checkBlocks } from './blocks.ts';
import { spreadCover } from './cover.ts';

const MAX_SIDE = 80;
const EMPTY = '.';
const HEAD = '@';
/** Points of open water above the last building, where the window of a unit has room. */
const FREE_ABOVE = 300;

/** A board as the game reads it. */
export interface Level {
  map: string[];
  visibleBox: VisibleBox;
  terrains: string[];
  regions: Record<string, Region>;
  decorators: readonly DecoratorRecord[];
  field: (UnitReference & Point)[];
}

/** Turns the author's pictures into a level. Everything that is wrong is named with its row and column, from 1. */
export function compileBoard(source: BoardSource, families: Families, problems: string[]): Level {
  const box = source.visibleBox ?? VISIBLE_BOX;
  const map = rowsOf(source.ground);
  // Splitting a text gives at least one row, so the first one exists even for an empty ground.
  const width = map[0]!.length;
  const height = map.length;
  const complain = (x: number, y: number, what: string) =>
    void problems.push(`row ${y + 1}, column ${x + 1}: ${what}`);

  /** The rows of a picture, each as long as the board is wide. */
  const read = (text: string, name: string) => {
    const rows = rowsOf(text);
    // A picture of the wrong size is reported and still read, which is why later lookups have to
    // allow for cells that are not there.
    if (rows.length !== height) problems.push(`${name} has ${rows.length} rows instead of ${height}`);
    for (const [y, row] of rows.entries())
      if (row.length !== width) complain(0, y, `${name} has ${row.length} columns instead of ${width}`);
    return rows;
  };
  const tileAt = (x: number, y: number) => map[y]?.[x];
  // A slope is a 1 that lies one of the SLOPES steps away from a 2. It is worked out from its
  // neighbours and has no letter of its own.
  const isSlope = (x: number, y: number) =>
    tileAt(x, y) === '1' && SLOPES.some((step) => tileAt(x - step.x, y - step.y) === '2');

  if (width > MAX_SIDE || height > MAX_SIDE)
    problems.push(`the board is ${width} × ${height}; a side has at most ${MAX_SIDE} cells`);
  // Called for its check of the row lengths alone; the rows are in the map already.
  read(source.ground, 'the ground');
  const isVisible = visibility(box, width, height);
  forEachCell(map, (tile, x, y) => {
    if (!'0129'.includes(tile)) complain(x, y, `"${tile}" is no ground`);
    else if (tile !== '0' && !isVisible(x, y)) complain(x, y, 'the view is cut here, so there must be water');
  });

  const terrains = read(source.terrain, 'the terrain');
  forEachCell(terrains, (letter, x, y) => {
    if (letter !== EMPTY && !(letter in TERRAINS)) complain(x, y, `there is no terrain "${letter}"`);
  });

  const regions: Record<string, Region> = {};
  const page = source.page ?? 'main';
  // This has to come before the first claim, which looks up the block under each cell.
  const fogKeys = readFog(source.fog, read(source.fog.text, 'the fog'), regions, complain);
  forEachCell(fogKeys, (key, x, y) => {
    // A cell outside the board gives the empty text, which every text includes, so it brings no
    // second message after the one about the size.
    if (key && !'12'.includes(tileAt(x, y) ?? '')) complain(x, y, `the fog of ${key} lies on water`);
  });

  /** What has claimed a cell already, and whether a unit of that shape can stand there. */
  const taken = new Map<number, string>();
  const claim = (name: string, origin: Point, shape: Shape, canStand: (x: number, y: number) => boolean) => {
    for (const offset of shape) {
      const x = origin.x + offset.x;
      const y = origin.y + offset.y;
      // The cell may be held by a unit or by the name of a region. If sharing it is allowed, the
      // ground is still checked.
      const other = taken.get(x + y * width);
      if (other && !isAtBelt(name, other)) complain(x, y, `${name} stands where ${other} is`);
      else if (!canStand(x, y)) complain(x, y, `${name} cannot stand here`);
      // Open cells have no key, so an object that lies half in fog and half in the open is
      // reported as well.
      if (fogKeys[y]?.[x] !== fogKeys[origin.y]?.[origin.x])
        complain(x, y, `${name} lies in two blocks of fog`);
      // The last claim wins: where a factory covers its belt, the cell answers with the factory
      // from then on.
      taken.set(x + y * width, name);
    }
  };
  /** A factory stands on one end of its belt. */
  const isAtBelt = (name: string, region: string) => {
    // Only the newcomer is asked for its stage, so this works only if the belt is there first.
    const { toyfactory, match3factory } = stageOf(families, name) ?? {};
    return !!(
      (toyfactory && region.startsWith('toyfactory')) ||
      (match3factory && region.startsWith('match3'))
    );
  };
  // The blank stands for cells outside the board. Unlike the empty text, it is not found in "12",
  // so nothing can stand there.
  const isGround = (x: number, y: number) => '12'.includes(tileAt(x, y) ?? ' ') && !isSlope(x, y);

  const field: Level['field'] = [];
  forEachObject(
    source.places,
    read(source.places.text, 'the places'),
    complain,
    ({ size }) => squareOf(size),
    ({ region, size }, cell) => {
      // Places may also lie on 9, which units may not: the ground given to their claim is
      // stricter.
      claim(region, cell, squareOf(size), (x, y) => isGround(x, y) || tileAt(x, y) === '9');
      regions[region] ??= { positions: [] };
      // One position for each object, its first cell, however many cells it covers.
      (regions[region].positions as Point[]).push(cell);
      // Where nothing stands, the next start would push away what the player has put there.
      if (region === 'landmarks') field.push({ code: 'landmarkspot', stage: 0, ...cell });
    },
  );

  const isRoomAbove = roomAbove(box, width, height);
  for (const [index, picture] of source.units.entries())
    forEachObject(
      picture,
      read(picture.text, `picture ${index + 1} of the units`),
      complain,
      (name) => stageOf(families, name)?.multicell ?? squareOf(1),
      (name, cell) => {
        const unit = parseUnit(name);
        const stage = stageOf(families, name);
        const shape = stage?.multicell ?? squareOf(1);
        // At most one of these three is reported. The family surely exists in the last one,
        // because its stage has been found.
        if (!stage) complain(cell.x, cell.y, `there is no unit ${name}`);
        else if (stage.deleted) complain(cell.x, cell.y, `${name} is made no more`);
        else if (!families.get(unit.code)!.expeditions.includes(page))
          complain(cell.x, cell.y, `${name} lives on other boards; its family's "expeditions" say where`);
        if (shape.some(({ x, y }) => !isRoomAbove(cell.x + x, cell.y + y)))
          complain(
            cell.x,
            cell.y,
            `the view ("visibleBox") ends less than ${FREE_ABOVE} points above ${name}`,
          );
        claim(name, cell, shape, isGround);
        // A unit with problems is put on the field all the same.
        field.push({ ...unit, ...cell });
      },
    );

  // The cells for balloons must be in their regions before checkBlocks runs, or it would search
  // for water where a cell has been named.
  for (const [key, balloons] of Object.entries(source.balloons ?? {}))
    if (regions[key]) regions[key] = { ...regions[key], balloons };
    else problems.push(`there is no block ${key} for balloons`);
  // Beyond the edge counts as water, and so does 9.
  const isWater = (x: number, y: number) => '09'.includes(tileAt(x, y) ?? '0');
  const stageAt = (x: number, y: number) => stageOf(families, taken.get(x + y * width) ?? '');
  checkBlocks({ width, regions, stageAt, isLevel: isGround, isWater }, complain);

  for (const { code, x, y } of source.decorations)
    if (tileAt(x, y) === undefined) complain(x, y, `${code} stands outside the board`);
  const ornaments = new Set(source.decorations.map(({ x, y }) => x + y * width));
  const cover = spreadCover(
    {
      width,
      height,
      // The level is part of the answer, so the same terrain on 1 and on 2 gives two different
      // texts. Slopes and water give none.
      groundAt(x, y) {
        if (!isGround(x, y)) return undefined;
        const letter = terrains[y]?.[x];
        return (letter && letter !== EMPTY ? letter : TERRAIN_GREEN) + tileAt(x, y);
      },
      isTaken: (x, y) => ornaments.has(x + y * width),
    },
    source.page ? `tiles_${source.page}` : 'tiles',
  );
  // First what lies on the ground, then what stands there.
  return { map, visibleBox: box, terrains, regions, decorators: [...cover, ...source.decorations], field };
}

function rowsOf(text: string): string[] {
  // Indentation, blank lines and line breaks at either end disappear: "\n  01\n  10\n" becomes
  // "01" and "10".
  return text.trim().split(/\s*\n\s*/);
}

function forEachCell(
  rows: readonly (string | readonly (string | undefined)[])[],
  callback: (letter: string, x: number, y: number) => void,
): void {
  // Rows may hold keys instead of letters; cells without one are skipped.
  for (const [y, row] of rows.entries())
    for (const [x, letter] of [...row].entries()) if (letter !== undefined) callback(letter, x, y);
}

/** Whether the whole cell lies inside what the player can see. */
function visibility(box: VisibleBox, width: number, height: number) {
  // A copy is passed on, so that the level keeps the box as the source has it.
  const { cutLeft, cutRight, cutTop, cutBottom } = prepareVisibleBox({ ...box });
  // On the screen, x + y grows to the right and x - y upwards, both over a range of width +
  // height. A cell takes up two of these units each way: on 6 × 5 cells, the last one, (5, 4),
  // reaches from 9 to 11, the right edge.
  const side = width + height;
  return (x: number, y: number) =>
    x + y >= side * cutLeft &&
    x + y + 2 <= side * (1 - cutRight) &&
    x - y + height - 1 >= side * cutBottom &&
    x - y + height + 1 <= side * (1 - cutTop);
}

/** Whether the view goes on far enough above a cell. */
function roomAbove(box: VisibleBox, width: number, height: number) {
  const { cutTop } = prepareVisibleBox({ ...box });
  // Turns points into units of x - y, each of which is half a cell high.
  const rows = (2 * FREE_ABOVE) / CELL_HEIGHT;
  return (x: number, y: number) => x - y + height + 1 + rows <= (width + height) * (1 - cutTop);
}

type Complain = (x: number, y: number, what: string) => void;

/** Fills in the regions, and gives the key of the block on each cell. */
function readFog(
  { legend }: Picture<string>,
  rows: readonly string[],
  regions: Record<string, Region>,
  complain: Complain,
): (string | undefined)[][] {
  const keys = rows.map((row, y) =>
    [...row].map((letter, x) => {
      // A head belongs to the block of the letter on its left: in ".a@bb." it is a part of a. At
      // the start of a row or after a dot it has no block to belong to.
      const key = legend[letter === HEAD ? (row[x - 1] ?? EMPTY) : letter];
      if (!key && letter !== EMPTY) complain(x, y, `"${letter}" names no block of fog`);
      if (!key) return undefined;
      regions[key] ??= { positions: [] };
      const region = regions[key];
      (region.positions as Point[]).push({ x, y });
      if (letter === HEAD) {
        if (region.head) complain(x, y, `${key} has a second head`);
        // With two heads, the later one is kept.
        region.head = { x, y };
      }
      return key;
    }),
  );
  for (const key of Object.values(legend)) {
    // Cells are collected row by row, so this is the topmost one, and the leftmost in its row.
    const first = regions[key]?.positions[0];
    if (!first) complain(0, 0, `${key} has no fog`);
    else if (!regions[key]!.head) complain(first.x, first.y, `${key} has no head`);
  }
  return keys;
}

/** Reads the objects of a picture row by row. One that covers several cells has its letter on each of them. */
function forEachObject<Meaning>(
  { legend }: Picture<Meaning>,
  rows: readonly string[],
  complain: Complain,
  shapeOf: (meaning: Meaning) => Shape,
  callback: (meaning: Meaning, cell: Point) => void,
): void {
  // Holds the cells that belong to objects already read. Since rows are read from the top and from
  // the left, the first letter met is the cell where an object starts, and its other letters do
  // not start new ones.
  const read = new Set<string>();
  forEachCell(rows, (letter, x, y) => {
    if (letter === EMPTY || read.has(`${x},${y}`)) return;
    const meaning = legend[letter];
    if (meaning === undefined) {
      complain(x, y, `the legend does not explain "${letter}"`);
      return;
    }
    for (const offset of shapeOf(meaning)) {
      read.add(`${x + offset.x},${y + offset.y}`);
      // The object is passed on once, even when it is drawn only in part.
      if (rows[y + offset.y]?.[x + offset.x] !== letter)
        complain(x + offset.x, y + offset.y, `"${letter}" covers this cell, too`);
    }
    callback(meaning, { x, y });
  });
}

function squareOf(size: number): Shape {
  // For size 2 this gives (0, 0), (1, 0), (0, 1), (1, 1).
  return Array.from({ length: size * size }, (_, i) => ({ x: i % size, y: Math.floor(i / size) }));
}

function parseUnit(name: string): UnitReference {
  // "wood_0" becomes the code wood and stage 0. A name without an underscore gets NaN as its
  // stage.
  const [code = '', stage] = name.split('_');
  return { code, stage: Number(stage) };
}

function stageOf(families: Families, name: string) {
  const { code, stage } = parseUnit(name);
  return families.getStage(code, stage);
}
