import { styles } from '../boot/base/styles.ts';
import { bundles } from '../boot/resources/bundles.ts';
import { Messages } from '../framework/core/Messages.ts';
import type { UnitSkin } from './SkinSlots.ts';

/**
 * What the island's units look like on another board, where somebody has drawn it: the prefix and a unit's code name its
 * other look. Each unit in sight asks several times a frame, so an answer is worked out once in each language.
 */
export function unitsDressedAs(prefix: string) {
  const known = new Map<string, UnitSkin | undefined>();
  let language = Messages.dictionary;
  return ({ code, stage }: { code: string; stage: number }): UnitSkin | undefined => {
    if (language !== Messages.dictionary) known.clear();
    language = Messages.dictionary;
    const key = `${code}_${stage}`;
    if (!known.has(key)) known.set(key, lookUp(`${prefix}${code}`, stage + 1));
    return known.get(key);
  };
}

function lookUp(code: string, number: number): UnitSkin | undefined {
  const bundle = bundles[`unit_${code}`];
  const id = `unit_${code}${number}`;
  const [frame, json] = [bundle?.frames[id], bundle?.jsons[id]];
  if (!frame && !json) return undefined;
  const name = Messages.has(`Units.${code}.stage${number}.name`);
  return {
    ...(frame && { frame }),
    ...(json && { json }),
    ...(typeof name === 'string' && { name }),
    anchor: styles.UnitAnchors[code]?.[`stage${number}`],
  };
}
