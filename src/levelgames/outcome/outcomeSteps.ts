import { json, url } from '../../boot/resources/links.ts';
import { textKey } from '../../boot/resources/names.ts';
import { throwAsync } from '../../engine/util/throwAsync.ts';
import { placementWindows } from '../../levels/placements/placementWindows.ts';
import { mirvane } from '../../mirvane.ts';
import type { LevelScene } from '../game/LevelScene.ts';
import { NewLeagueWindowAction } from '../leagues/newLeagueStep.ts';
import { levelPlot } from '../way/levelPlot.ts';

/** What the player sees after a level, one after another; all of it has happened already. */
export type OutcomeStep = (scene: LevelScene, done: () => void) => void;

/** These games call out their praise, the others show it on a band. */
const SHOUTING_PROJECTS = ['quendal', 'taldric', 'morvish'];
const SHOUT_DURATION = 1200;
const celebrating = json('gamemessage', 'game_message_victory_json');

const congratulate: OutcomeStep = ({ game }, done) => {
  const { audio, config, exclamation, gameMessage } = mirvane;
  if (game.outcome !== 'victory') {
    done();
    return;
  }
  audio.playSound(url('level_game', 'congratulate_sfx'));
  if (SHOUTING_PROJECTS.includes(config.name)) {
    exclamation?.show('message.YouWin', 'congrats');
    game.counter.setTimeout(done, SHOUT_DURATION);
    return;
  }
  if (!gameMessage) {
    done();
    return;
  }
  game.counter.inc();
  const callback = () => {
    game.counter.dec();
    done();
  };
  gameMessage.showMessage(textKey('VICTORY'), { json: celebrating, rays: true, callback });
};

/** From here on the flow cannot begin anew. */
const stopGame: OutcomeStep = (scene, done) => {
  scene.wantsOutcome = false;
  mirvane.scenes.stopGame();
  done();
};

const openOutcomeWindow: OutcomeStep = (scene, done) => {
  const open = scene.findOutcomeWindow();
  if (open) mirvane.meta.openWindow(done, open);
  else done();
};

const askForRating: OutcomeStep = ({ game }, done) => {
  const { RateWindow } = placementWindows;
  const isWanted = game.outcome === 'victory' && RateWindow?.isWanted?.();
  if (isWanted) mirvane.meta.openWindow(done, () => RateWindow!.open());
  else done();
};

/** The small game of a mission could be finished with what the level has brought. */
const nudgeToMission: OutcomeStep = ({ game: { primaryMission: mission } }, done) => {
  const open = mission?.record.nudgeWindow;
  const isReady = mission?.logic?.isMinigameReadyToFinish?.();
  if (isReady && open) mirvane.meta.openWindow(done, () => open(mission));
  else done();
};

/** The first heroes of a colour join the player once he has what it takes. */
const openFirstHeroes: OutcomeStep = ({ game }, done) => {
  const heroes = game.parts.match3?.heroes;
  const color = heroes?.readyToOpen();
  if (!heroes || color === undefined) return done();
  heroes.setLevel(color, 1);
  levelPlot.onFirstHeroesOpen(done, { color });
};

/** The flow ends here: where it leads to has a flow of its own. */
const leave: OutcomeStep = (scene) => {
  if (!scene.game.stopped) throwAsync('purgeOldGame active game');
  scene.leave();
};

export const outcomeSteps: readonly OutcomeStep[] = [
  congratulate,
  (scene, done) => scene.playEnd(done),
  stopGame,
  (scene, done) => scene.zoom(done),
  openOutcomeWindow,
  askForRating,
  NewLeagueWindowAction,
  nudgeToMission,
  openFirstHeroes,
  leave,
];
