// `npm run content`: turns the sources under content/ into the bundles that the game loads.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { bundles as listed, type RealBundle, type VirtualBundle } from '../../content/bundles.ts';
import {
  type BuildConfig,
  MANIFEST_FILE,
  type PackedManifest,
  type PackedVirtualBundle,
} from '../../src/boot/resources/formats.ts';
import type { Asset } from './Asset.ts';
import { type BuiltBundle, buildBundle, RESOLUTION } from './bundle.ts';
import { namesInCode } from './codeNames.ts';
import { hash, outputFolder, removeOthers, root, walk, write } from './files.ts';
import { Pictures } from './pictures.ts';
import { data } from './sources/data.ts';
import { drawings } from './sources/drawings.ts';
import { sounds } from './sources/sounds.ts';
import { languages, texts } from './sources/texts.ts';
import { typeface } from './sources/typeface.ts';

const start = performance.now();
const problems: string[] = [];

const words = await texts(problems);
const sources = [...(await Promise.all([drawings(), sounds(), data(), typeface()])), words];
const assets = sources.flatMap((source) => source.assets);

const bundles: Record<string, RealBundle | VirtualBundle> = { ...listed };
for (const language of languages) bundles[`language_${language}`] = {};
for (const { carried } of sources)
  for (const [name, injectTo] of Object.entries(carried ?? {})) bundles[name] = { injectTo };
const names = Object.keys(bundles).sort();
const isVirtual = (bundle: RealBundle | VirtualBundle | undefined): bundle is VirtualBundle =>
  bundle !== undefined && 'injectTo' in bundle;

/** What each bundle declares, and what each real one holds in the end. */
const declared = new Map<string, Asset[]>(names.map((name) => [name, []]));
const held = new Map<string, Map<string, Asset>>();
for (const name of names) if (!isVirtual(bundles[name])) held.set(name, new Map());

for (const name of names) {
  const bundle = bundles[name];
  if (!isVirtual(bundle)) continue;
  for (const target of bundle.injectTo)
    if (!held.has(target))
      problems.push(`content/bundles.ts: "${name}" is carried by "${target}", which is no real bundle`);
}

for (const asset of assets) {
  const { bundle, id, from } = asset;
  const own = declared.get(bundle);
  if (!own) {
    problems.push(`${from}: the bundle "${bundle}" of "${id}" is not in content/bundles.ts`);
    continue;
  }
  own.push(asset);
  const definition = bundles[bundle];
  for (const target of isVirtual(definition) ? definition.injectTo : [bundle]) {
    const content = held.get(target);
    const key = `${asset.kind === 'image' || asset.kind === 'sound' ? 'url' : asset.kind} ${id}`;
    const other = content?.get(key);
    if (other)
      problems.push(
        `${from}: "${id}" of "${bundle}" is in "${target}" already, from ${other.from} ("${other.bundle}")`,
      );
    else content?.set(key, asset);
  }
}

const tools = hash(...walk(join(root, 'scripts/content')).map((path) => readFileSync(path)));
const pictures = new Pictures();
const built = new Map<string, BuiltBundle>();
for (const [name, content] of held) {
  try {
    const sorted = [...content.values()].sort((a, b) => (a.id < b.id ? -1 : 1));
    built.set(name, await buildBundle(name, bundles[name] as RealBundle, sorted, pictures, tools));
  } catch (error) {
    problems.push(`the bundle "${name}" ${error instanceof Error ? error.message : error}`);
  }
}

function virtualEntry(name: string, { injectTo }: VirtualBundle): PackedVirtualBundle {
  const entry: PackedVirtualBundle = { urls: {}, virtual: true, injectTo };
  const ids = (kind: Asset['kind']) =>
    declared
      .get(name)!
      .filter((asset) => asset.kind === kind && !('part' in asset && asset.part))
      .map(({ id }) => id)
      .sort();
  const lists = {
    frameIds: ids('frame'),
    jsonIds: ids('json'),
    soundIds: ids('sound'),
    unpackedIds: ids('image'),
  };
  for (const [list, values] of Object.entries(lists))
    if (values.length > 0) Object.assign(entry, { [list]: values });
  return entry;
}

const manifest: PackedManifest = {};
for (const name of names) {
  const bundle = bundles[name]!;
  manifest[name] = isVirtual(bundle) ? virtualEntry(name, bundle) : (built.get(name)?.entry ?? { urls: {} });
}

const buildConfig: BuildConfig = {
  resolutions: { [RESOLUTION]: { scale: 1, id: RESOLUTION, height: 1334, depth: 6 } },
  target: 'android|amazon|ravave|ayodo1|gpg|rustore',
  env: 'release',
  textureFormat: 'high-png',
  publishDir: 'publish/android-high-png',
  onlyMp3: 1,
};
write(
  join(outputFolder, MANIFEST_FILE),
  `bundles = ${JSON.stringify(manifest)};\nbuildConfig = ${JSON.stringify(buildConfig)};\nresolutions = buildConfig.resolutions;\n`,
);
const files = [...built.values()].flatMap((bundle) =>
  bundle.files.map((file) => join(outputFolder, 'res/packed', file)),
);
removeOthers(join(outputFolder, 'res/packed'), new Set([...files, join(outputFolder, MANIFEST_FILE)]));

const code = namesInCode();
let notBegun = 0;
for (const { place, bundle, id } of code.assets) {
  const own = declared.get(bundle) ?? [];
  if (own.length === 0) notBegun++;
  else if (!own.some((asset) => asset.id === id)) problems.push(`${place}: "${bundle}" has no "${id}"`);
}
for (const { place, text } of code.texts)
  if (!words.keys.has(text)) problems.push(`${place}: there is no text "${text}" in content/texts/en`);

const seconds = ((performance.now() - start) / 1000).toFixed(1);
console.log(
  `Content: ${names.length} bundles, ${assets.length} assets, ${pictures.rendered} pictures drawn anew, ${seconds} s.`,
);
if (notBegun > 0) console.log(`The code names ${notBegun} assets of bundles that have no sources yet.`);
if (problems.length > 0) {
  console.error(
    `${problems.length} problem${problems.length === 1 ? '' : 's'}:\n${problems.map((line) => `- ${line}`).join('\n')}`,
  );
  process.exit(1);
}
