// Builds every bundle whose sources have changed, and checks that code and content fit together.
import { join } from 'node:path';
import { bundles as listed, type RealBundle, type VirtualBundle } from '../../content/bundles.ts';
import { postFiles } from '../../content/drawings/friends.ts';
import { pageFiles } from '../../content/drawings/products.ts';
import { deriveConfig } from '../../src/boot/config/Config.ts';
import { productPage } from '../../src/boot/config/page.ts';
import { type BuildConfig, MANIFEST_FILE, type PackedManifest } from '../../src/boot/resources/formats.ts';
import { isLink, parseLink } from '../../src/boot/resources/links.ts';
import { fetchBoard } from '../../src/expeditions/boards/boards.ts';
import { PAGES } from '../../src/expeditions/travelBook/pages.ts';
import type { TravelBook } from '../../src/expeditions/travelBook/TravelBook.ts';
import { createCoinProducts, createProducts } from '../../src/features/shop/catalogue.ts';
import { mirvane } from '../../src/mirvane.ts';
import { Families } from '../../src/units/families/Families.ts';
import type { Asset } from './Asset.ts';
import { assemble } from './assemble.ts';
import { inLightOfBoards } from './boardLight.ts';
import { listMissing } from './boardRecords.ts';
import { buildBundle, RESOLUTION } from './bundle.ts';
import { assetsInCode, assetsInStyles, composedInCode, textsInCode } from './codeNames.ts';
import { contentSources } from './contentSources.ts';
import { cacheFolder, outputFolder, removeOthers, write } from './files.ts';
import { ornamentsWithoutPicture } from './ornamentPictures.ts';
import { Pictures } from './pictures.ts';
import { unitsWithoutAnimation } from './restingUnits.ts';
import { beginSounds } from './sound.ts';
import { boards } from './sources/boards.ts';
import { data } from './sources/data.ts';
import { drawings } from './sources/drawings.ts';
import { nameTypefaces } from './sources/letters.ts';
import { skeletons } from './sources/skeletons.ts';
import { sounds } from './sources/sounds.ts';
import { languages, texts } from './sources/texts.ts';
import { typeface } from './sources/typeface.ts';
import { unitAnchors } from './unitAnchors.ts';
import { unitsWithoutPicture } from './unitPictures.ts';
import { rememberBuild } from './upToDate.ts';
import { wornPictures } from './wornPictures.ts';

/** Bundles that are built at the same time: enough for all cores, although some wait for music. */
const BUILDERS = 24;

/**
 * Gathers the assets of all sources, sorts them into bundles, and then does two things at once:
 * builders draw and pack the bundles, while the names used in code and styles are compared with
 * what the assets and texts provide. Both sides add to one list of problems, and what is built
 * also notes its files as wanted. Only when the building is over can the manifest be written,
 * leftovers removed and the origins stored. Any problem ends the process with an error, and then
 * the build is not remembered.
 */
const start = performance.now();
const problems: string[] = [];

const heard = await sounds();
// Sounds are begun before the other sources are even read, so that this slow work runs alongside
// everything that follows.
beginSounds(heard.assets.flatMap((asset) => (asset.kind === 'sound' ? [asset.sound] : [])));
const [words, ...others] = await Promise.all([
  texts(problems),
  drawings(),
  data(),
  boards(problems),
  typeface(),
  skeletons(),
  nameTypefaces(),
]);
/**
 * The texts are also kept by a name of their own, because their keys and files are needed further
 * down.
 */
const sources = [...others, heard, words];
const families = new Families();
// The families must be filled before the next step, which asks them for the board of each unit.
families.initialize({ debugMode: true });
const assets = inLightOfBoards(
  sources.flatMap((source) => source.assets),
  families,
);

/**
 * A copy, since the loops below add to it. Where a name comes twice, the later entry replaces the
 * earlier one.
 */
const bundles: Record<string, RealBundle | VirtualBundle> = { ...listed };
for (const language of languages) bundles[`language_${language}`] = {};
for (const source of sources) {
  Object.assign(bundles, source.bundles);
  for (const [name, injectTo] of Object.entries(source.carried ?? {})) bundles[name] = { injectTo };
}
/**
 * Worn pictures are made from assets that already have the light of their boards. They and their
 * bundles have to join the others before everything is assembled.
 */
const { worn, bundles: wearing } = wornPictures(assets, families);
assets.push(...worn);
Object.assign(bundles, wearing);
// Each family is a bundle of its own, so that a player waits for no other.
for (const { bundle } of assets) if (bundle.startsWith('unit_')) bundles[bundle] ??= {};
const assembly = assemble(bundles, assets);
problems.push(...assembly.problems);

const packed = join(outputFolder, 'res/packed');
const manifestFile = join(outputFolder, MANIFEST_FILE);
/**
 * Files that have to survive the clearing at the end. Whatever is written into the packed folder
 * has to be entered here.
 */
const wanted = new Set([manifestFile]);
const manifest: PackedManifest = {};
const pictures = new Pictures();
const names = Object.keys(bundles).sort();
// Every name gets its entry now, in sorted order. Bundles are finished in a changing order, but
// replacing an entry keeps its position, so the manifest does not depend on who was faster.
// Virtual bundles are complete with this, and those without content stay without addresses.
for (const name of names) manifest[name] = assembly.virtual.get(name) ?? { urls: {} };

/** How much there is to draw. */
const sizeOf = (content: readonly Asset[]) =>
  content.reduce(
    (sum, asset) => sum + ('drawing' in asset ? asset.drawing.width * asset.drawing.height : 0),
    0,
  );

/** Takes one bundle after the other. While its pictures are drawn, others go on. */
async function buildNext(rest: Iterator<string>): Promise<void> {
  // All builders share one iterator. Taking a name from it happens without waiting, so no two of
  // them get the same bundle.
  for (let next = rest.next(); !next.done; next = rest.next()) {
    const name = next.value;
    const content = assembly.held.get(name);
    // Virtual and empty bundles have nothing to build; their entries stand already.
    if (!content) continue;
    try {
      const { entry, files } = await buildBundle(name, bundles[name] as RealBundle, content, pictures);
      manifest[name] = entry;
      for (const file of files) wanted.add(join(packed, file));
    } catch (error) {
      // A bundle that fails becomes a problem in the list, and its builder goes on with the next,
      // so one run names all the failures.
      problems.push(`The bundle "${name}" ${error instanceof Error ? error.message : error}`);
    }
  }
}
// The largest come first, or everybody would wait for them at the end.
const sizes = new Map([...assembly.held].map(([name, content]) => [name, sizeOf(content)]));
/**
 * Names without content count as 0 and come last. The iterator must be made once, outside the
 * builders, or each would build everything.
 */
const rest = [...names].sort((a, b) => (sizes.get(b) ?? 0) - (sizes.get(a) ?? 0)).values();
/**
 * Not awaited yet: the comparison below runs in the pauses.
 */
const building = Promise.all([
  // The page and the networks find these by their names alone.
  ...Object.entries({ ...pageFiles, ...postFiles }).map(async ([path, drawing]) => {
    const file = join(outputFolder, path);
    const picture = await pictures.png(drawing);
    write(file, picture);
    wanted.add(file);
    // Some take no addresses, and want the picture itself as a text.
    if (path in postFiles) write(file.replace(/png$/, 'txt'), picture.toString('base64'));
  }),
  ...Array.from({ length: BUILDERS }, () => buildNext(rest)),
]);

// While all that is drawn, code and content are compared.
mirvane.config = deriveConfig(productPage(), { search: '', hash: '' });
mirvane.families = families;
const pages = await Promise.all(PAGES.map(async ({ id }) => ({ id, board: await fetchBoard(id) })));
/**
 * Boards whose records still lack fields do not count as played, so units found only there may go
 * without a picture.
 */
const played = pages.filter(({ board }) => listMissing(board).length === 0);
mirvane.travelBook = { pages: played } as TravelBook;

const provided = new Map<string, Set<string>>();
// By now the assets include the worn pictures, so links to those are found, too.
for (const { bundle, id } of assets) provided.set(bundle, (provided.get(bundle) ?? new Set()).add(id));
// Code may hold the beginning of a key and put the rest to it.
const beginnings = new Set(
  [...words.keys].flatMap((key) => [...key.matchAll(/\./g)].map((dot) => key.slice(0, dot.index))),
);
/**
 * A link into a bundle without a single asset is only counted for the log. A link to an asset that
 * is lacking in a bundle with others is a problem.
 */
const notBegun = new Set<string>();
for (const { place, name } of [
  ...assetsInCode(),
  ...(await assetsInStyles()),
  ...textsInCode(),
  ...(await composedInCode()),
])
  if (isLink(name)) {
    const { bundle, id } = parseLink(name);
    if (!provided.has(bundle)) notBegun.add(name);
    else if (!provided.get(bundle)!.has(id)) problems.push(`${place}: "${bundle}" has no "${id}"`);
  } else if (!words.keys.has(name) && !beginnings.has(name))
    problems.push(`${place}: there is no text "${name}" in content/texts/en`);
const undrawn = unitsWithoutPicture(
  assets,
  families,
  played.map(({ id }) => id),
);
problems.push(...undrawn.map((id) => `The unit "${id}" has no picture`));
problems.push(
  ...unitsWithoutAnimation(assets).map((name) => `The resting unit ${name} cannot move like that`),
);
problems.push(...ornamentsWithoutPicture(assets).map((code) => `The ornament "${code}" has no picture`));
// The address is cut down to a bare path before it is looked up: "/a/b.png?v=2" becomes "a/b.png".
for (const { key, image } of Object.values({ ...createProducts(mirvane.config), ...createCoinProducts() }))
  if (!Object.hasOwn(pageFiles, image!.replace(/^\/|\?.*$/g, '')))
    problems.push(`The product "${key}" has no picture "${image}" for notices and networks`);

// Until here the manifest, the wanted files and the count of drawn pictures are incomplete, so
// nothing below may move above this line.
await building;
const buildConfig: BuildConfig = {
  resolutions: { [RESOLUTION]: { scale: 1, id: RESOLUTION, height: 1334, depth: 6, webp: true } },
  target: 'android|amazon|ravave|ayodo1|gpg|rustore',
  env: 'release',
  textureFormat: 'high-webp',
  publishDir: 'publish/android-high-webp',
  onlyMp3: 1,
};
// The file is a script of assignments and not plain JSON. The resolutions are taken from
// buildConfig, so that line has to follow it.
write(
  manifestFile,
  [
    `bundles = ${JSON.stringify(manifest)};`,
    `buildConfig = ${JSON.stringify(buildConfig)};`,
    'resolutions = buildConfig.resolutions;',
    `unitAnchors = ${JSON.stringify(unitAnchors(assets))};\n`,
  ].join('\n'),
);
// This runs even when there are problems. It has to wait for all builders, or files that they have
// yet to enter as wanted would be lost.
removeOthers(packed, wanted);
const origins = contentSources(manifest, assembly.held, words.files);
const sourcesFile = join(cacheFolder, 'sources.json');
write(sourcesFile, JSON.stringify(origins));

const seconds = ((performance.now() - start) / 1000).toFixed(1);
const counts = `${Object.keys(bundles).length} bundles, ${assets.length} assets`;
console.log(`Content: ${counts}, ${pictures.rendered} pictures drawn anew, ${seconds} s.`);
if (notBegun.size > 0)
  console.log(`The code names ${notBegun.size} assets of bundles that have no sources yet.`);
// Leaving here skips the last line, so a build with problems is never remembered, although its
// files have been written.
if (problems.length > 0) {
  console.error(`Problems: ${problems.length}\n${problems.map((line) => `- ${line}`).join('\n')}`);
  process.exit(1);
}
// The list of origins lies in the cache folder and was not among the wanted files, so it is added
// by hand.
rememberBuild([...wanted, sourcesFile]);
