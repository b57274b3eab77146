import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import type { Drawing, DrawingSet } from '../../content/drawings/Drawing.ts';
import { hash, root, shown, walk, write } from '../content/files.ts';
import { type Outline, outlineOf } from './outline.ts';

const folder = join(root, 'content/drawings/units');
const memory = join(root, '.cache/sheets/outlines.json');

/** What the last sheets have seen of a module: its text, and the outlines of its pictures by family. */
interface Seen {
  text: string;
  outlines: Record<string, Record<string, string>>;
}

export interface Units {
  /** The wanted families' pictures by their names. */
  drawings: Map<string, Map<string, Drawing>>;
  /** The outlines of all pictures of all boards, by family and name. */
  outlines: Map<string, Map<string, Outline>>;
}

/**
 * Draws the wanted families, and remembers what all others look like: only modules that have changed are read anew. A
 * shared part that has changed reaches the others' outlines when `afresh` is set.
 */
export async function unitDrawings(isWanted: (code: string) => boolean, afresh: boolean): Promise<Units> {
  const known: Record<string, Seen> =
    !afresh && existsSync(memory) ? JSON.parse(readFileSync(memory, 'utf8')) : {};
  const units: Units = { drawings: new Map(), outlines: new Map() };
  const seen: Record<string, Seen> = {};
  await Promise.all(
    walk(folder)
      .filter((path) => path.endsWith('.ts') && !path.endsWith('.test.ts'))
      .map(async (path) => {
        const name = shown(path);
        const text = hash(readFileSync(path));
        const last = known[name];
        if (last?.text === text && !Object.keys(last.outlines).some(isWanted)) {
          seen[name] = last;
          return;
        }
        const { sets = [] } = (await import(pathToFileURL(path).href)) as { sets?: DrawingSet[] };
        const outlines: Seen['outlines'] = {};
        for (const { bundle, frames = {} } of sets) {
          const code = bundle.replace(/^unit_/, '');
          if (isWanted(code)) units.drawings.set(code, new Map(Object.entries(frames)));
          const taken = Object.entries(frames).map(async ([id, drawing]) => [
            id,
            Buffer.from(await outlineOf(drawing)).toString('base64'),
          ]);
          outlines[code] = Object.fromEntries(await Promise.all(taken));
        }
        seen[name] = { text, outlines };
      }),
  );
  write(memory, JSON.stringify(seen));
  for (const { outlines } of Object.values(seen))
    for (const [code, family] of Object.entries(outlines))
      units.outlines.set(
        code,
        new Map(Object.entries(family).map(([id, bits]) => [id, Buffer.from(bits, 'base64')])),
      );
  return units;
}
