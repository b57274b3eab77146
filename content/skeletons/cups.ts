import * as k from '../drawings/kit.ts';
import { breathe, sway } from './moves.ts';
import { type Rig, softly } from './rig.ts';

// Leads to the cups of games with levels. This one shows it in its gallery only.

export const bundle = 'daily_cup';

const icon: Rig = {
  size: [120, 120],
  parts: { cup: { at: [0, 44], art: k.goblet(86, 'gold') } },
  animations: { animation: softly(2.6, breathe('cup', 0.04), sway('cup', { turn: 3 })) },
};

export const skeletons = { dailycup_icon_json: icon };
