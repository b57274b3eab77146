/*
 * Two tests hold the source tree to its structure: one compares the layer of every source file
 * with the layers of what it imports, the other looks at which files are loaded at the start. Both
 * gather what they find in lists and compare these, so a failure names the files concerned.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';
import { expect, it } from 'vitest';
import { listImports, src, startFiles } from './startFiles.ts';

/** A file imports from its own layer or from those before it; type-only imports are free. */
const layers = [
  ['engine'],
  ['boot'],
  ['framework/ui'],
  ['framework/core', 'framework/rewards'],
  ['levels'],
  ['units'],
  ['map2d'],
  ['merge'],
  ['features', 'expeditions', 'channels', 'levelgames', 'minesweeper', 'tools'],
  // Start-up knows all that it starts.
  ['start'],
];

/**
 * The longest matching folder wins, so a room inside another room could have a layer of its own.
 * `mirvane.ts` counts as 0 and may be imported from everywhere. A file in no room gets 10, above
 * all layers, so no layered file may import it.
 */
function layerOf(file: string): number {
  const matches = layers.flatMap((rooms, index) =>
    rooms.filter((room) => file.startsWith(`${room}/`)).map((room) => ({ index, length: room.length })),
  );
  matches.sort((a, b) => b.length - a.length);
  return matches[0]?.index ?? (file === 'mirvane.ts' ? 0 : layers.length);
}

it('keeps every import within its layer or below', () => {
  const files = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter((file) =>
    /(?<!\.test)\.ts$/.test(file),
  );
  const wrong: string[] = [];
  for (const file of files) {
    const text = readFileSync(join(src, file), 'utf8');
    // Finds static imports and re-exports, also over several lines, but no dynamic `import()`.
    // Braces with an inner `type` still count as an import.
    for (const [, specifier] of text.matchAll(/^(?:import|export) (?!type )[^;]*?from '(\.[^']+)'/gm)) {
      // In `framework/core/Metha.ts`, '../ui/x.ts' becomes `framework/ui/x.ts`: layer 2 seen from
      // layer 3, which is allowed.
      const target = relative(src, join(src, dirname(file), specifier!));
      if (layerOf(target) > layerOf(file)) wrong.push(`${file} imports ${target}`);
    }
    if (/from 'pixi\.js'/.test(text) && !file.startsWith('engine/render/'))
      wrong.push(`${file} imports pixi.js`);
  }
  expect(wrong).toEqual([]);
});

/** Holds the game while scripts come, and is none of the player's windows. */
const WAIT_WINDOW = 'framework/ui/windows/WaitWindow.ts';

it('opens all windows with `late`, and those on the way to other boards with them', () => {
  const windows = startFiles.filter((file) => /\/[A-Z]\w*Window\.ts$/.test(file));
  expect(windows).toEqual([WAIT_WINDOW]);
  const parts = listImports('merge/journeyParts.ts').filter(
    (file) => !/(Factory|boardViews|ofJourneys)\.ts$/.test(file),
  );
  expect(parts.filter((file) => startFiles.includes(file))).toEqual([]);
});
