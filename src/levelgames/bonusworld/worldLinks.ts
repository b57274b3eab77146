import { frame, json, url } from '../../boot/resources/links.ts';
import { composed } from '../../boot/resources/names.ts';
import { BonusWorldConfig } from './BonusWorldConfig.ts';

const worlds = [...new Set(Object.values(BonusWorldConfig).map(({ bundle }) => bundle))];
const inAll = <const Id extends string>(ids: readonly Id[]) =>
  worlds.flatMap((bundle) => ids.map((id) => ({ bundle, id })));

/** The path under the stones. */
export const worldPath = composed(worlds, (bundle) => frame(bundle, 'way'));
/** What moves on the map, and what is heard there. */
export const worldJson = composed(inAll(['level_json', 'level_indicator', 'chest_json']), ({ bundle, id }) =>
  json(bundle, id),
);
export const worldSound = composed(inAll(['pass_level_effect', 'jump_sfx', 'prize_sfx']), ({ bundle, id }) =>
  url(bundle, id),
);
