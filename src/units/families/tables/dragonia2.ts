/*
 * Defines what the second dragon board has beyond the families it shares with the first. The
 * builders are bound to the same prefix 'dr', so the kinds match those of the first board, while
 * the heroes have codes starting with 'dr2' to keep their keys apart. Some entries refer to codes
 * from the first table, such as `drwood` and `drmagicplant`, so this table does not stand on its
 * own.
 */
import { missionTypes } from '../../../framework/core/missionTypes.ts';
import { prize } from '../../prizes/prize.ts';
import {
  FeedFruitFamily,
  MissionWindowOpener,
  SnailFeastFamily,
  SnailHouseFamily,
} from '../boardBuilders.ts';
import type { Families } from '../Families.ts';
import { ShapeSquare } from '../shapes.ts';
import { boardFamilies, livingOn } from './boardFamilies.ts';

/**
 * Because of the shared prefix, `dr2dragonblue` gets the type 'drhero', just as `dragonblue` does;
 * code that goes by type sees both.
 */
const { feedableHero, resource, source, chest, generator } = boardFamilies('dr');

/**
 * One object serves three sources. Each call spreads it, which copies the object but passes on the
 * same two arrays, so a change to these numbers reaches all three.
 */
const mining = { mined: [2, 4, 6], energy: [4, 6, 8, 10, 12, 14] };

export function installDragonia2Families(families: Families): void {
  // The code 'drsnail' in the prize of `drsnailhouse` is the key of the entry before it, and both
  // use the same mission type; keep them in step.
  families.define(
    livingOn('dragonia2', {
      dr2dragonblue: feedableHero(2),
      dr2dragongreen: feedableHero(4),
      dr2dragonyellow: feedableHero(6),
      dr2dragonred: feedableHero(7),
      dr2dragonpurple: feedableHero(8),
      dr2dragonrainbow: feedableHero(11),
      dr2dragonbutterfly: feedableHero(13),
      dr2dragonpack: feedableHero(1),
      dr2dragonruby: feedableHero(4, { type: 'drrubyhero' }),
      drpurplecrystal: resource(10, 2),
      drbamboo: resource(11, 2),
      drfeathers: resource(12, 2),
      drpurplecrystalsource: source('drpurplecrystal', mining),
      drfeatherssource: source('drfeathers', mining),
      drbamboosource: source('drbamboo', mining),
      drwoodgenerator: generator('drwood'),
      drpurplecrystalgenerator: generator('drpurplecrystal'),
      drfeathersgenerator: generator('drfeathers'),
      drbamboogenerator: generator('drbamboo'),
      drpurplecrystalchest: chest('drpurplecrystalchest'),
      drfeatherschest: chest('drfeatherschest'),
      drbamboochest: chest('drbamboochest'),
      drfruit: FeedFruitFamily({
        type: 'drfruit',
        code: 'drfruit',
        duration: '6 hour',
        prize: [prize('drfruit', 4, { amount: [4, 6] }), prize('drmagicplant', 0, { chance: 0.5 })],
      }),
      drsack: chest('drsack', { price: [49, 99, 149] }),
      drtournament: MissionWindowOpener({
        type: 'drtournament',
        total: 1,
        mission: missionTypes.TYPE_SNAIL_FEAST,
        multicell: ShapeSquare,
      }),
      drsnail: SnailFeastFamily({
        type: 'snailfeast',
        total: 16,
        missionType: missionTypes.TYPE_DRAGONIA2_EXPEDITION,
      }),
      drsnailhouse: SnailHouseFamily({
        amount: 5,
        maxStage: 10,
        prize: { code: 'drsnail' },
        missionType: missionTypes.TYPE_DRAGONIA2_EXPEDITION,
      }),
    }),
  );
}
