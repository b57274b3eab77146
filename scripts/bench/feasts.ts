/*
 * Times two parts of a feast: working out a competition that ran while the player was away, and
 * opening the feast's window with its table. The first entry needs only services and creates a new
 * Competition in each frame. The second goes through prepareFeast for pictures, a skeleton and the
 * table, then opens a FeastWindow over a stub mission whose results are the fixed rows below. Both
 * throw when a frame has done no real work, so that a fast time cannot come from an empty run.
 */
import { useManifest } from '../../src/boot/resources/bundles.ts';
import { director } from '../../src/engine/Director.ts';
import { host } from '../../src/engine/host.ts';
import { loader } from '../../src/engine/Loader.ts';
import { Scene } from '../../src/engine/Scene.ts';
import { ONE_DAY } from '../../src/engine/util/intervals.ts';
import type { RowRecord } from '../../src/features/hud/tables/Row.ts';
import { Table } from '../../src/features/hud/tables/Table.ts';
import { Competition } from '../../src/features/missions/competition/Competition.ts';
import { CompetitionPlayers } from '../../src/features/missions/competition/CompetitionPlayers.ts';
import { SoftFeastMissionWindow } from '../../src/features/missions/feasts/feastWindows.ts';
import type { Mission } from '../../src/features/missions/Mission.ts';
import { feasts } from '../../src/features/missions/types/feasts.ts';
import { missionTypes } from '../../src/framework/core/missionTypes.ts';
import { Spine } from '../../src/framework/ui/views/Spine.ts';
import { Windows } from '../../src/framework/ui/windows/Windows.ts';
import { type Mirvane, mirvane } from '../../src/mirvane.ts';
import type { BenchEntry } from './entries.ts';
import { prepareServices } from './island.ts';
import { makeBundles } from './pictures.ts';
import { makeFile } from './skeletons.ts';
import { prepareWindows } from './windows.ts';

const RIVALS = 30;
const PICTURES: Record<string, readonly string[]> = {
  table: [
    ...['row_you_png', 'row_player_png', 'amount_bg_you_png', 'amount_bg_png'],
    ...[1, 2, 3].flatMap((place) => [`badge_${place}`, `prize_${place}`]),
  ],
  tablerow_icons: ['feast_coin'],
  avatar: ['user_avatar', 'default_avatar', 'avatar_frame', 'avatar_frame2'],
  buttons: ['help_button_png', 'help_button_on_png', 'help_button_off_png', 'close_band', 'close_band_icon'],
  scrollbar: ['scrollbar_png'],
};
const BUNDLE = 'softfeast_window';

/** Nobody stands beside it: persons are loaded and drawn by themselves. */
class FeastWindow extends SoftFeastMissionWindow {
  protected override readonly person = {} as never;
}

/** The feast as its window asks it, with everybody who competes. */
function makeFeast(): Mission {
  const { name, type, prize } = feasts.find((feast) => feast.type === missionTypes.TYPE_SOFTFEAST)!;
  return {
    name,
    type,
    record: { prize },
    isRunning: () => true,
    getTimeLeft: () => ONE_DAY,
    // The rows are declared further down the module; reading them inside a function is what makes
    // this work, as they are set by the time anybody calls it.
    getResults: () => rows,
    getPrize() {},
    getPrizeByPlace: (place: number) => prize?.[place],
    updateCompetitionResults() {},
    updateMissionIcon() {},
  } as unknown as Mission;
}

async function prepareFeast(): Promise<void> {
  await prepareWindows();
  // Reuses the atlas text of the game for the board's skeleton, so game.atlas has to be in the
  // loader before this line. Both files must be there before Spine.prepare.
  loader.put('feast.atlas', loader.get<string>('game.atlas')!);
  loader.put('board.json', makeFile(30, ['animation']));
  const jsons = { atlas: 'feast.atlas', feast_mission_board: 'board.json' };
  const manifest = { ...makeBundles('table', PICTURES), [BUNDLE]: { urls: {}, jsons } };
  useManifest(manifest, { resolutions: {} } as never);
  Spine.prepare();
  mirvane.missionManager = { table: new Table() } as unknown as typeof mirvane.missionManager;
}

/**
 * Thirty rivals and the player make 31 rows, already in order: row 0 has place 1 and 1000 points,
 * row 30 has place 31 and 970. The player is index 15, with place 16 and 985 points.
 */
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
          // Taken from the clock in each frame, so the competition is always three days old and
          // has one day left.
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
          // The player's row is passed over, because its result is given above; one rival with
          // points is enough to go on.
          if (missed.results.every(({ player, amount }) => player || !amount))
            throw new Error('Nobody has played');
          // Clears what is kept under this type, so the next frame starts from nothing and does
          // the whole calculation again.
          Competition.CLEAN_SAVED(missed.type);
        },
      };
    },
  },
  {
    name: 'opening the window of a feast with 31 rows',
    budget: { milliseconds: 40 },
    async prepare() {
      await prepareFeast();
      const scene = new Scene();
      director.runSceneNow(scene);
      const mission = makeFeast();
      return {
        frame() {
          // Removes the window of the frame before, and the new Windows below knows nothing of it;
          // otherwise opened windows would pile up.
          scene.removeAllChildren();
          mirvane.windows = new Windows();
          const window = new FeastWindow(mission).open();
          director.step(1 / 60);
          if (!window.window) throw new Error('The window has not opened');
        },
        finish: () => scene.removeAllChildren(),
      };
    },
  },
];
