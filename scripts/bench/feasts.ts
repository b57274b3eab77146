import { useManifest } from '../../src/boot/resources/bundles.ts';
import { director } from '../../src/engine/Director.ts';
import { SpriteFrame, spriteFrames } from '../../src/engine/frames.ts';
import { host } from '../../src/engine/host.ts';
import { Scene } from '../../src/engine/Scene.ts';
import { textures } from '../../src/engine/textures.ts';
import { ONE_DAY } from '../../src/engine/util/intervals.ts';
import type { RowRecord } from '../../src/framework/hud/tables/Row.ts';
import { TableView } from '../../src/framework/hud/tables/TableView.ts';
import { Competition } from '../../src/framework/missions/competition/Competition.ts';
import { CompetitionPlayers } from '../../src/framework/missions/competition/CompetitionPlayers.ts';
import type { Mission } from '../../src/framework/missions/Mission.ts';
import { MissionRow } from '../../src/framework/missions/tables/MissionRow.ts';
import { feasts } from '../../src/framework/missions/types/feasts.ts';
import { TooltipManager } from '../../src/framework/ui/views/TooltipManager.ts';
import { type Mirvane, mirvane } from '../../src/mirvane.ts';
import type { BenchEntry } from './entries.ts';
import { prepareServices } from './island.ts';
import { loadFont } from './labels.ts';

const RIVALS = 30;
const PICTURES: Record<string, readonly string[]> = {
  table: [
    ...['row_you_png', 'row_player_png', 'amount_bg_you_png', 'amount_bg_png'],
    ...[1, 2, 3].flatMap((place) => [`badge_${place}`, `prize_${place}`]),
  ],
  avatar: ['user_avatar', 'default_avatar', 'avatar_frame', 'avatar_frame2'],
};

async function prepareTable(): Promise<void> {
  await loadFont();
  prepareServices();
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 128;
  const texture = textures.add('table.png', canvas);
  const add = (name: string) => {
    spriteFrames.add(new SpriteFrame(name, texture, { x: 0, y: 0, width: 120, height: 120 }));
    return [name, `#${name}`];
  };
  const entries = Object.entries(PICTURES).map(([bundle, names]) => [
    bundle,
    { urls: {}, frames: Object.fromEntries(names.map(add)) },
  ]);
  useManifest(Object.fromEntries(entries), { resolutions: {} } as never);
  Object.assign(mirvane, { tooltipManager: new TooltipManager() } as Partial<Mirvane>);
}

const rows = Array.from(
  { length: RIVALS + 1 },
  (_, index): RowRecord => ({
    id: index,
    text: `Player ${index}`,
    player: index === 15 || undefined,
    amount: 1000 - index,
    place: index + 1,
  }),
);

export const feastEntries: BenchEntry[] = [
  {
    name: 'three days of a feast that the player has missed',
    budget: { milliseconds: 20 },
    prepare() {
      prepareServices();
      Object.assign(mirvane, {
        competitionPlayers: new CompetitionPlayers(),
        user: { id: 'player', episode: 0 },
      } as unknown as Partial<Mirvane>);
      const { competition } = feasts[0]!;
      return {
        frame() {
          const start = host.now() - 3 * ONE_DAY;
          const algo = { ...competition!, start, finish: host.now() + ONE_DAY };
          const missed = new Competition({
            type: 'bench',
            store: true,
            amount: RIVALS,
            playerResult: 500,
            algo,
          });
          missed.start();
          missed.stop();
          if (missed.results.every(({ player, amount }) => player || !amount))
            throw new Error('Nobody has played');
          Competition.CLEAN_SAVED(missed.type);
        },
      };
    },
  },
  {
    name: 'opening a table of 31 rows',
    budget: { milliseconds: 40 },
    async prepare() {
      await prepareTable();
      const scene = new Scene();
      director.runSceneNow(scene);
      const mission = { record: { prize: [{ gold: 3 }, { gold: 2 }, { gold: 1 }] } } as unknown as Mission;
      const createRow = (record: RowRecord, clickableArea: TableView) =>
        MissionRow.create(record, { clickableArea, mission });
      return {
        frame() {
          scene.removeAllChildren();
          scene.addChild(TableView.create(rows, undefined, { height: 680, bg: false, createRow }));
          director.step(1 / 60);
        },
      };
    },
  },
];
