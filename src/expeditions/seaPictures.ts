import { styles } from '../boot/base/styles.ts';
import { bundles } from '../boot/resources/bundles.ts';
import { Messages } from '../framework/core/Messages.ts';
import type { UnitSkin } from './SkinSlots.ts';

const known = new Map<string, UnitSkin | undefined>();

/**
 * What the island's units look like under the sea, where somebody has drawn it. Each unit in sight asks several times a
 * frame, so an answer is worked out once.
 */
export function findSeaPicture({ code, stage }: { code: string; stage: number }): UnitSkin | undefined {
  const key = `${code}_${stage}`;
  if (!known.has(key)) known.set(key, lookUp(`sea${code}`, stage + 1));
  return known.get(key);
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
