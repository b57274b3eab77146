import * as k from '../drawings/kit.ts';
import { breathe, sway } from './moves.ts';
import { type Rig, softly } from './rig.ts';

// Leads to the level of the day in games that have one. This one shows it in its gallery only.

export const bundle = 'daily_level';

const calendar = k.art(
  k.body(k.rect(-38, -32, 76, 74, 12), 'cream', { line: 4 }),
  k.body(k.rect(-38, -36, 76, 26, 10), 'red', { line: 4, gloss: true }),
  [-20, 20].map((x) => k.tube(k.rect(x - 2, -46, 4, 20, 2), 'iron', 4)),
  k.body(k.star(0, 16, 20), 'gold', { line: 4, gloss: true }),
);

const icon: Rig = {
  size: [120, 120],
  parts: { calendar: { at: [0, 0], art: calendar } },
  animations: { animation: softly(2.6, breathe('calendar', 0.04), sway('calendar', { turn: 3 })) },
};

export const skeletons = { daily_level_icon_json: icon };
