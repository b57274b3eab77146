/*
 * Draws contact sheets of the game's pictures and lists what is wrong with them. The first
 * argument is tried as a board, then as a family, then as a module of drawings, and the first that
 * fits decides; otherwise the usage is printed and the script fails. Units go through
 * showFamilies, which compares stages and outlines, other pictures through showPictures, which
 * sorts them into rows by name. Both turn drawings into tiles, hand these to the shared pages and
 * gather complaints in the shared problems. Both are printed at the very end, once the last page
 * is written.
 */
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import sharp from 'sharp';
import type { Drawing, DrawingSet } from '../content/drawings/Drawing.ts';
import { iso } from '../content/drawings/iso.ts';
import { at, withoutSoftness } from '../content/drawings/paint.ts';
import { palette, tone } from '../content/drawings/palette.ts';
import type { Point } from '../content/drawings/shapes.ts';
import type { Ground } from '../content/drawings/terrain/Ground.ts';
import { island } from '../content/drawings/terrain/island.ts';
import { Families } from '../src/units/families/Families.ts';
import { homeOf, inLightOf } from './content/boardLight.ts';
import { svgOf } from './content/pictures.ts';
import { drawings } from './content/sources/drawings.ts';
import { isCut, isSmaller, isTwin, lookOf, partLikeGround } from './sheet/looks.ts';
import { likeness, sized } from './sheet/outline.ts';
import { Pages, type Tile } from './sheet/Pages.ts';
import { groundsOfFamilies } from './sheet/standingOn.ts';
import { unitDrawings } from './sheet/unitDrawings.ts';

const USAGE = `npm run sheet -- BOARD [FILTER]   the families of a board, "dragonia" or "main chest"
npm run sheet -- FAMILY           one of them, "drwood"
npm run sheet -- MODULE [FILTER]  any module of content/drawings, "units/wood" or "samples part_"
npm run sheet -- all              no pictures: everything that is wrong with those of all boards`;

const [name = '', filter = ''] = process.argv.slice(2);
const families = new Families();
families.initialize({ debugMode: true });
/**
 * From each kind of problem to the names that have it, so that the end prints one line per kind.
 */
const problems = new Map<string, string[]>();
const complain = (problem: string, what: string) =>
  problems.set(problem, [...(problems.get(problem) ?? []), what]);
/**
 * 'units/wood' with the filter 'part_' gives units-wood-part_.png; a slash would make another
 * folder.
 */
const pages = new Pages(`.cache/sheets/${[name, filter].filter(Boolean).join('-').replaceAll('/', '-')}.png`);

const module = resolve('content/drawings', `${name}.ts`);
/**
 * Families at home on the main board are left out of the other boards' lists, and stay only for
 * 'main' and 'all'.
 */
const everywhere = name === 'all' || name === 'main';
const codesOfBoard = (name === 'all' ? families.codes : [...families.listExpeditionCodes(name)]).filter(
  (code) => everywhere || homeOf(families, code) !== 'main',
);
// Decided before the filter applies: one that matches nothing leaves an empty set and no page, and
// does not lead on to the other branches.
if (codesOfBoard.length > 0)
  await showFamilies(new Set(codesOfBoard.filter((code) => code.includes(filter))), name);
else if (families.get(name)) await showFamilies(new Set([name]));
else if (name && existsSync(module)) {
  const exports = (await import(pathToFileURL(module).href)) as { sets?: DrawingSet[] };
  // Codes are bundle names without their prefix, so 'unit_drwood' becomes 'drwood'. The filter
  // below is held against the name with the prefix.
  const codes = (exports.sets ?? []).map(({ bundle }) => bundle.replace(/^unit_/, ''));
  if (name.startsWith('units/'))
    await showFamilies(new Set(codes.filter((code) => `unit_${code}`.includes(filter))));
  else await showPictures(exports);
} else {
  console.error(USAGE);
  process.exit(1);
}

// The units were checked by showFamilies already, so only the other bundles are left.
if (name === 'all')
  for (const asset of (await drawings()).assets)
    if (!asset.bundle.startsWith('unit_') && 'drawing' in asset && isCut(asset.drawing))
      complain('cut off at the edge', `${asset.bundle} ${asset.id}`);

// The page still open is written by end, so without this call the last pictures would be lost.
for (const file of await pages.end()) console.log(file);
for (const [problem, names] of problems) console.log(`${problem}: ${names.join(', ')}`);

/** Families as the board shows them: at full size in their cells, at 60 px, and as outlines. */
async function showFamilies(codes: ReadonlySet<string>, board?: string): Promise<void> {
  const ALIKE = 0.92;
  const HIDDEN = 0.33;
  const isWhole = board === 'all';
  const groundOf = await groundsOfFamilies(families);
  const units = await unitDrawings((code) => codes.has(code), isWhole);
  for (const code of codes) {
    const drawn = units.drawings.get(code);
    if (!drawn) {
      const { images } = families.get(code) ?? {};
      // Only a single board is asked for what it lacks, and a family that borrows the images of
      // another known one lacks nothing.
      if (board && !isWhole && !(images && families.get(images))) complain('not drawn yet', code);
      continue;
    }
    const home = homeOf(families, code);
    // The light of the home board comes first, so that the looks are judged, and the tiles drawn,
    // as they appear there.
    const drawings = new Map([...drawn].map(([id, drawing]) => [id, inLightOf(home, drawing)]));
    const ground = groundOf(code, isWhole ? undefined : board);
    const looks = await Promise.all([...drawings.values()].map(lookOf));
    let index = 0;
    for (const [id, drawing] of drawings) {
      const look = looks[index]!;
      // The looks stand in the order of the drawings. At the first stage this reads looks[-1],
      // which is undefined, so the comparisons with a stage before are skipped.
      const before = looks[index++ - 1];
      if (isCut(drawing)) complain('cut off at the edge', id);
      if (before && isSmaller(look, before)) complain('smaller than the stage before', id);
      if (before && isTwin(look, before)) complain('hardly different from the stage before', id);
      const hidden = partLikeGround(look, ground);
      if (hidden > HIDDEN) complain('hardly seen on its ground', `${id} (${Math.round(hidden * 100)} %)`);
      const own = units.outlines.get(code)!.get(id)!;
      for (const [other, outlines] of units.outlines)
        for (const [otherId, outline] of outlines)
          if (other !== code && !(codes.has(other) && otherId < id) && likeness(own, outline) > ALIKE)
            complain('same outline', `${id} and ${otherId}`);
    }
    if (!isWhole) await showFamily(code, drawings, ground);
  }
}

/**
 * The first row has the stages at full size, numbered from 1, the second the small pictures
 * followed by their outlines. The position in the map serves as the stage, so its order must be
 * that of the stages. A stage with four cells gets the large ground.
 */
async function showFamily(code: string, drawings: Map<string, Drawing>, ground: Ground): Promise<void> {
  const full = await Promise.all(
    [...drawings.values()].map((drawing, stage) =>
      tileOf(
        inCell(drawing, ground, families.getStage(code, stage)?.multicell?.length === 4),
        `${stage + 1}`,
      ),
    ),
  );
  const small = await Promise.all([...drawings.values()].map((drawing) => smallTile(drawing)));
  const outlines = await Promise.all([...drawings.values()].map((drawing) => smallTile(drawing, true)));
  await pages.band(code, tone(ground.tone).base, [full, [...small, ...outlines]]);
}

/** The picture on the ground that it covers, to see whether it keeps within it. */
function inCell(drawing: Drawing, ground: Ground, isLarge: boolean): Drawing {
  const { foot, width, height, svg } = drawing;
  if (!foot) return drawing;
  // The ground reaches this far from its middle: 0.5 covers one cell, 1 covers two by two.
  const half = isLarge ? 1 : 0.5;
  const corners = [iso(-half, -half), iso(half, -half), iso(half, half), iso(-half, half)];
  const [, [reach], [, depth]] = corners as [Point, Point, Point, Point];
  // How far the ground sticks out to the left of the picture and above it; everything is moved by
  // that much, so that nothing has negative coordinates. With a reach of 60 and foot.x at 40, left
  // is 20, and a picture 90 wide becomes 20 + max(90, 100) = 120.
  const [left, top] = [Math.max(0, reach - foot.x), Math.max(0, depth - foot.y)];
  const points = corners.map(([x, y]) => `${x + foot.x + left},${y + foot.y + top}`).join(' ');
  const { base, dark } = tone(ground.tone);
  return {
    width: left + Math.max(width, foot.x + reach),
    height: top + Math.max(height, foot.y + depth),
    svg: `<polygon points="${points}" fill="${base}" stroke="${dark}"/>${at(left, top, svg)}`,
  };
}

async function tileOf(drawing: Drawing, label?: string): Promise<Tile> {
  const { width, height } = drawing;
  // A row of a page has room for 1536 pixels between its margins, so wider drawings go through
  // sized first.
  const most = 1500;
  const image =
    width > most
      ? sized(drawing, most)
      : await sharp(Buffer.from(svgOf(drawing)))
          .png()
          .toBuffer();
  const size = await sharp(image).metadata();
  return { image, width: size.width, height: size.height ?? height, label };
}

/**
 * For an outline the softness is taken out first, then only the opacity of the picture is kept and
 * laid over a plain area of ink, which leaves its shape in one colour.
 */
async function smallTile(drawing: Drawing, asOutline = false): Promise<Tile> {
  const svg = asOutline ? withoutSoftness(drawing.svg) : drawing.svg;
  let image = sharp(sized({ ...drawing, svg }, 60));
  if (asOutline) {
    const { data, info } = await image
      .ensureAlpha()
      .extractChannel(3)
      .raw()
      .toBuffer({ resolveWithObject: true });
    image = sharp({
      create: { width: info.width, height: info.height, channels: 3, background: palette.ink.line },
    });
    // This changes the image itself, so the result needs no assignment. The opacity is raw data
    // and must have the very size of the area.
    image.joinChannel(data, { raw: { width: info.width, height: info.height, channels: 1 } });
  }
  const { data, info } = await image.png().toBuffer({ resolveWithObject: true });
  return { image: data, width: info.width, height: info.height };
}

/** Any other pictures, in rows by their names: things with a foot on grass, the others on parchment. */
async function showPictures(exports: object): Promise<void> {
  const rows = new Map<string, [string, Drawing][]>();
  // Goes down through nested objects and lists until it meets drawings. The filter looks at a
  // drawing's own key, not at the names around it.
  const collect = (value: unknown): void => {
    if (typeof value !== 'object' || value === null) return;
    for (const [id, inner] of Object.entries(value)) {
      if (!isDrawing(inner)) collect(inner);
      else if (id.includes(filter)) {
        // Numbers go first, then the state: 'tab_1.png' and 'tab_selected_2.png' both end up in
        // the row 'tab'.
        const row = id.replace(/[\d_]+(\.png)?$/, '').replace(/[_/-]?(normal|selected|disabled|on|off)$/, '');
        rows.set(row, [...(rows.get(row) ?? []), [id, inner]]);
      }
    }
  };
  collect(exports);
  // Pictures without relatives share one last row, instead of a band for each.
  const single = [...rows.values()].filter((row) => row.length === 1).flat();
  const together = [...rows.values()].filter((row) => row.length > 1);
  for (const row of [...together, single]) {
    if (row.length === 0) continue;
    const tiles: Tile[] = [];
    for (const [id, drawing] of row) {
      if (isCut(drawing)) complain('cut off at the edge', id);
      tiles.push(await tileOf(drawing, id), await smallTile(drawing));
    }
    // One picture with a foot is enough to put the whole row on grass.
    const stands = row.some(([, drawing]) => drawing.foot);
    await pages.band('', stands ? tone(island.grounds.green.tone).base : palette.parchment.base, [tiles]);
  }
}

function isDrawing(value: unknown): value is Drawing {
  return typeof value === 'object' && value !== null && 'svg' in value && 'width' in value;
}
