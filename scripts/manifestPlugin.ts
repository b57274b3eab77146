import { type Dirent, existsSync, readdirSync, readFileSync, statSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';
import { bundles as listed } from '../content/bundles.ts';
import { shortenAnchors } from '../src/boot/resources/briefAnchors.ts';
import { type BriefBundles, readBundles, readIds } from '../src/boot/resources/briefBundles.ts';
import { fillDigits, MARK } from '../src/boot/resources/briefDigits.ts';
import { shortenSizes } from '../src/boot/resources/briefSizes.ts';
import { MANIFEST_FILE, type UnitAnchors } from '../src/boot/resources/formats.ts';
import { Families } from '../src/units/families/Families.ts';
import { FIRST_FILES } from './pageParts.ts';
import { shortenBundles } from './shortenBundles.ts';

const HOME = 'virtual:manifest';
const JOURNEYS = 'virtual:journeys';
const UNIT = 'unit_';
/** At the end of their names. */
const FILE_DIGITS = /(?<=-)[\da-f]{10}(?=[ ".])/g;
const DIGITS_FILE = fileURLToPath(new URL('../src/boot/resources/briefDigits.ts', import.meta.url));
const BOARDS = fileURLToPath(new URL('../src/expeditions/boards', import.meta.url));

/** Of sounds, which come by size, and of what a player may wait for at the start. */
function fileSizes(folder: string): Record<string, number> {
  const isAskedFor = ({ name, parentPath }: Dirent) =>
    name.endsWith('.mp3') ||
    [...FIRST_FILES, 'language_'].some((part) => parentPath.startsWith(join(folder, part)));
  const files = readdirSync(folder, { recursive: true, withFileTypes: true }).filter(
    (entry) => entry.isFile() && isAskedFor(entry),
  );
  return Object.fromEntries(
    files.map(({ name, parentPath }) => [name, statSync(join(parentPath, name)).size]),
  );
}

/** The bundles that the records of other boards name, and the island's does not. */
function listBoardBundles(): Set<string> {
  const listNames = (file: string) => {
    const text = readFileSync(join(BOARDS, file), 'utf8');
    return [...text.matchAll(/^ *bundles: \[(.*)\]/gm)].flatMap(([, names]) => names!.match(/\w+/g) ?? []);
  };
  const atHome = listNames('main.ts');
  return new Set(
    readdirSync(BOARDS)
      .flatMap(listNames)
      .filter((name) => !atHome.includes(name)),
  );
}

/** Answers which bundles the start does without; a virtual one, when all do that carry it. */
function findFarBundles(brief: BriefBundles, isTraveller: (code: string) => boolean) {
  const ofBoards = listBoardBundles();
  const isFar = (name: string): boolean => {
    const carriers = readIds(brief[name]?.injectTo, name);
    if (carriers.length > 0) return carriers.every(isFar);
    const bundle = listed[name];
    if (bundle && 'late' in bundle) return true;
    return ofBoards.has(name) || (name.startsWith(UNIT) && isTraveller(name.slice(UNIT.length)));
  };
  return isFar;
}

/** Answers which of the units' codes only journeys need. */
function findTravellers(): (code: string) => boolean {
  const families = new Families();
  families.initialize({ debugMode: true });
  const isAtHome = (code: string) => families.get(code)?.expeditions.includes('main') ?? true;
  const worn = families.codes.filter(isAtHome).map((code) => families.get(code)!.images);
  return (code) => !isAtHome(code) && !worn.includes(code);
}

/** Parsing a text is faster than reading the same data as a script. */
function writeModule(values: Record<string, unknown>): string {
  const constants = Object.entries(values).map(
    ([name, value]) => `export const ${name} = JSON.parse(${writeText(JSON.stringify(value))});`,
  );
  return [`import { fillDigits } from ${JSON.stringify(DIGITS_FILE)};`, ...constants].join('\n');
}

function writeText(text: string): string {
  const digits = text.match(FILE_DIGITS);
  if (!digits) return JSON.stringify(text);
  const packed = Buffer.from(digits.join(''), 'hex').toString('base64');
  const rest = text.replace(FILE_DIGITS, MARK);
  if (fillDigits(rest, packed) !== text) throw new Error('The digits of files cannot be packed.');
  return `fillDigits(${JSON.stringify(rest)}, '${packed}')`;
}

function divide<Value>(record: Record<string, Value>, isSecond: (key: string) => boolean) {
  const entries = Object.entries(record);
  const pick = (second: boolean) => Object.fromEntries(entries.filter(([key]) => isSecond(key) === second));
  return [pick(false), pick(true)] as const;
}

/**
 * Gives the game script its own copy of the manifest that the content build wrote, as short as it can be said. What
 * it says of other boards, of units that do not live on the island and of windows is a module of its own.
 */
export function manifestPlugin(generated: string): Plugin {
  const file = join(generated, MANIFEST_FILE);
  return {
    name: 'manifest',
    resolveId: (id) => (id === HOME || id === JOURNEYS ? `\0${id}` : undefined),
    load(id) {
      if (id !== `\0${HOME}` && id !== `\0${JOURNEYS}`) return undefined;
      if (!existsSync(file)) throw new Error('There are no resources yet: run "npm run content".');
      this.addWatchFile(file);
      const text = readFileSync(file, 'utf8');
      const read = (name: string) => JSON.parse(new RegExp(`^${name} = (.*);$`, 'm').exec(text)![1]!);
      const isTraveller = findTravellers();
      const brief = shortenBundles(read('bundles'));
      const [bundles, farBundles] = divide(brief, findFarBundles(brief, isTraveller));
      const [anchors, farAnchors] = divide(read('unitAnchors') as UnitAnchors, isTraveller);
      if (id === `\0${JOURNEYS}`)
        return writeModule({ bundles: farBundles, unitAnchors: shortenAnchors(farAnchors) });
      return writeModule({
        bundles,
        buildConfig: read('buildConfig'),
        unitAnchors: shortenAnchors(anchors),
        fileSizes: shortenSizes(fileSizes(dirname(file)), readBundles(bundles)),
      });
    },
  };
}
