import { isLocalhost } from '../../boot/address.ts';
import { getRunningScene } from '../../boot/base/runningScene.ts';
import { styles } from '../../boot/base/styles.ts';
import { logEvent } from '../../boot/logEvent.ts';
import { isPlayableAdvert } from '../../boot/shortcuts.ts';
import type { LevelPlot } from '../../features/hud/Plot.ts';
import type { Step } from '../../framework/core/ActionPlayer.ts';
import { Metha } from '../../framework/core/Metha.ts';
import type { EpisodeOnMap } from '../../framework/core/mainObject.ts';
import { gotoMainScene } from '../../framework/core/Scenes.ts';
import { Dialogue, type DialogueStage } from '../../framework/ui/dialogues/Dialogue.ts';
import { DialogueView } from '../../framework/ui/dialogues/DialogueView.ts';
import type { FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';
import { GameDataSaver } from '../../levels/game/GameDataSaver.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import type { Rumble } from '../rounds/Rumble.ts';
import { type ComicsRecord, ComicsScene } from './ComicsScene.ts';
import type { DailyLevel } from './DailyLevel.ts';
import { FinisherWindow } from './FinisherWindow.ts';
import { createFilmEffect, FILM_ZORDER, removeFilmEffect } from './filmEffect.ts';

/** What persons say after a level. */
export interface LevelTalk {
  dialogue: readonly DialogueStage[];
  bundles?: readonly string[];
}

/** Each game has its own windows for these moments, or none. */
export interface PlotWindows {
  finishEpisode(episodeNo: number): unknown;
  startEpisode(episodeNo: number): unknown;
  /** All duels are won. */
  knockoutVictory(): unknown;
  hero(options: { color: string; type: 'unlocked' }): unknown;
}

const FILM = { scale: 1.2, layerTimeout: 0, scaleTimeout: 1 };
const FILM_SHIFT = 0.2;
const FILM_END = { scaleTimeout: 0.4, scaleLayerSameTime: true, layerSlide: true };

const tell =
  (comics: ComicsRecord): Step =>
  (done) =>
    ComicsScene.showComics(done, comics);

/** The meta leads from the loader straight into the first level. */
function playsAtOnce(): boolean {
  const type = mirvane.meta.getType();
  return !isPlayableAdvert() && (type === Metha.HOSE || type === Metha.SIMPLE);
}

const isFirstStart = () => mirvane.user.episode === 0 && mirvane.user.level === 0;
const openingComics = () => (isPlayableAdvert() ? undefined : styles.comicses.begin);

/** What the player is still to see around the levels, in this order. */
interface Due {
  /** His place by then. Another game of his owes him nothing. */
  place: number;
  finishedEpisode?: number;
  openedEpisode?: number;
}

/** Knows the player's place while somebody has something to say there, also over a restart. */
const talkSaver = new GameDataSaver('levelTalk');

/** What the player sees between the levels of a game that has them. */
export const levelPlot = {
  /** The last level began when all episodes had been passed already. */
  isPassedAllEpisodes: false,
  /** By the number of the level that they follow. */
  talks: {} as Partial<Record<string, LevelTalk>>,
  windows: {} as Partial<PlotWindows>,
  dailyLevel: undefined as DailyLevel | undefined,
  due: undefined as Due | undefined,

  // ---- the start

  /** Names the scene, and does nothing: the loader wants to know what to fetch. */
  firstScene(): FixedWidthScene {
    const { mainScenes, meta } = mirvane;
    const MainScene = meta.getMainScene();
    if (!isFirstStart()) return new MainScene();
    const begin = openingComics();
    if (begin) return new ComicsScene(begin);
    return playsAtOnce() && !levelPlot.hasStartEpisodeWindow() ? new mainScenes.GameScene() : new MainScene();
  },

  onStartup(done: () => void): void {
    const { dailyLevel } = levelPlot;
    if (isFirstStart()) levelPlot.onFirstInit(done);
    else if (dailyLevel?.isStartFromPortlet()) {
      logEvent(`daily_level_channel_${dailyLevel.getCurrentEvent()}`);
      dailyLevel.start(done);
    } else gotoMainScene(done);
  },

  onFirstInit(done: () => void): void {
    const { meta } = mirvane;
    const begin = openingComics();
    if (!begin && levelPlot.hasStartEpisodeWindow()) {
      const { user } = mirvane;
      levelPlot.due = { place: user.getHumanReadableNumber(), openedEpisode: user.episode };
      meta.compound(done, [gotoMainScene, levelPlot.showDue]);
      return;
    }
    const next = playsAtOnce() ? playOrGoHome : [gotoMainScene];
    meta.compound(done, [...(begin ? [tell(begin)] : []), ...next]);
  },

  // ---- after a level

  isEpisodeFinished(level: Level): boolean {
    const isPassed = level.lastPlay?.isPassed ?? level.isPassedLevel();
    return level.isRegular() && isPassed && level.isLastLevelOnEpisode() && level.isCurrentLevel();
  },

  /** Beyond the last level the player's number stays: nobody says the same again. */
  getDialogueAfterLevel(level: Level): LevelTalk | undefined {
    if (levelPlot.isPassedAllEpisodes) return undefined;
    const number = mirvane.user.getHumanReadableNumber() - 1;
    return level.isRegular() ? levelPlot.talks[`finishLevel${number}`] : undefined;
  },

  /** From the turn in which the level ends until the player has heard it. */
  oweTalk(level: Level): void {
    const isNews = level.lastPlay?.isPassed && level.isCurrentLevel();
    const isOwed = isNews && levelPlot.getDialogueAfterLevel(level);
    talkSaver.save(isOwed ? mirvane.user.getHumanReadableNumber() : undefined);
  },

  findOwedTalk(): LevelTalk | undefined {
    const place = mirvane.user.getHumanReadableNumber();
    return talkSaver.load() === place ? levelPlot.talks[`finishLevel${place - 1}`] : undefined;
  },

  GameLeave(done: () => void, { level }: { level: Level }): void {
    const { knockout, mainObjects, meta, user } = mirvane;
    const hose = mainObjects?.hose;
    const isFinished = levelPlot.isEpisodeFinished(level) && !levelPlot.isPassedAllEpisodes;
    const episode = user.episode - 1;
    const { comicses } = styles;
    const comics = isFinished && (comicses[`finishEpisode${episode}`] ?? comicses.finishEpisode);
    const changes = isFinished && meta.getType() === Metha.HOSE && hose?.episodes;
    const mission = changes ? undefined : mirvane.missionManager.getMissionWithIntent();
    const home = mission?.logic?.willUseIntent?.(level)
      ? (goOn: () => void) => mission.useMissionIntent(goOn)
      : goHome;
    const isDuel = knockout !== undefined && level.isRegular();
    // Whoever has won goes on to the next duel at once.
    const next = isDuel ? leaveDuel(knockout, home) : [home];
    levelPlot.oweTalk(level);
    if (changes) hose.changeEpisodeAnimation = true;
    levelPlot.due = {
      place: user.getHumanReadableNumber(),
      finishedEpisode: changes ? episode : undefined,
    };
    meta.compound(done, [...(comics ? [tell(comics)] : []), ...next, levelPlot.showDue]);
  },

  hasDue(): boolean {
    const { finishedEpisode, openedEpisode, place } = levelPlot.due ?? {};
    const isOwed = finishedEpisode !== undefined || openedEpisode !== undefined;
    const isHere = place === mirvane.user.getHumanReadableNumber();
    return (isOwed && isHere) || levelPlot.findOwedTalk() !== undefined;
  },

  /** Each part is due until it has been seen: a scene that is built anew meanwhile goes on with it. */
  showDue(done: () => void): void {
    if (!levelPlot.hasDue() || getRunningScene()?.isGame) {
      done();
      return;
    }
    const place = mirvane.user.getHumanReadableNumber();
    if (levelPlot.due?.place !== place) levelPlot.due = { place };
    const { due } = levelPlot;
    const { finishedEpisode } = due;
    mirvane.meta.compound(done, [
      (next) => (finishedEpisode === undefined ? next() : leaveEpisode(next, finishedEpisode)),
      (next) => {
        if (finishedEpisode !== undefined) due.openedEpisode = finishedEpisode + 1;
        due.finishedEpisode = undefined;
        if (due.openedEpisode === undefined) next();
        else levelPlot.onStartEpisode(next, findEpisode(due.openedEpisode));
      },
      (next) => {
        due.openedEpisode = undefined;
        const talk = levelPlot.findOwedTalk();
        if (talk) levelPlot.finishLevelDialogue(next, talk);
        else next();
      },
      (next) => {
        talkSaver.clear();
        next();
      },
    ]);
  },

  /** Two bars narrow the screen like a film, and persons talk. */
  finishLevelDialogue(done: () => void, { bundles, dialogue }: LevelTalk): void {
    const { bundleLoader, meta } = mirvane;
    const scene = getRunningScene() as FixedWidthScene;
    meta.compound(done, [
      (goOn) => (bundles ? bundleLoader.loadBundles(bundles, { blocked: true, onSuccess: goOn }) : goOn()),
      (goOn) =>
        createFilmEffect(scene, {
          ...FILM,
          moveBy: { y: scene.scene.height * FILM_SHIFT },
          onComplete: goOn,
        }),
      (goOn) => {
        const options = { autoClose: true, autoScroll: 3, parentScene: true, showUp: true };
        const talk = new Dialogue(dialogue, options);
        talk.on('afterClose', goOn);
        const view = new DialogueView(talk, { window: { shadow: false } });
        // Above the bars.
        view.zOrder = FILM_ZORDER + 1;
        view.open();
        talk.run();
      },
      (goOn) => removeFilmEffect(scene, { ...FILM_END, onComplete: goOn }),
    ]);
  },

  // ---- from episode to episode

  onFinishEpisode(done: () => void, episode: EpisodeOnMap): void {
    const { meta } = mirvane;
    meta.showControlsWhileFocused('mainTableView');
    meta.compound(done, [
      ...showing(levelPlot.windows.finishEpisode, episode.pageNo),
      (goOn) => episode.animatePass(goOn),
    ]);
  },

  onStartEpisode(done: () => void, episode: EpisodeOnMap): void {
    const { meta } = mirvane;
    if (episode.isComingSoon()) {
      meta.openWindow(done, () => new FinisherWindow().open());
      return;
    }
    const { startEpisode } = levelPlot.windows;
    meta.compound(done, [
      (goOn) => episode.animateOpen(goOn),
      ...(levelPlot.hasStartEpisodeWindow() ? showing(startEpisode, episode.pageNo) : []),
    ]);
  },

  hasStartEpisodeWindow(): boolean {
    const { config, meta } = mirvane;
    return meta.getType() === Metha.HOSE && config.name === 'brastow' && !isPlayableAdvert();
  },

  /** The first heroes of a colour have joined the player. */
  onFirstHeroesOpen(done: () => void, { color }: { color: string }): void {
    const comics = styles.comicses[color];
    mirvane.meta.compound(done, [
      ...showing(levelPlot.windows.hero, { color, type: 'unlocked' }),
      ...(comics ? [tell(comics)] : []),
    ]);
  },
} satisfies LevelPlot & Record<string, unknown>;

/** The step that opens the window, if the game has it. */
function showing<T extends unknown[]>(open: ((...about: T) => unknown) | undefined, ...about: T): Step[] {
  return open ? [(goOn) => mirvane.meta.openWindow(goOn, () => open(...about))] : [];
}

/** Whoever does not play after all stays neither with a story nor with the picture of the start. */
const playOrGoHome: readonly Step[] = [
  (goOn) => mirvane.meta.wantsToPlay(goOn),
  (goOn) => (getRunningScene()?.isGame ? goOn() : gotoMainScene(goOn)),
];

function leaveDuel({ outcome }: Rumble, home: Step): readonly Step[] {
  const { meta } = mirvane;
  if (!outcome) return playOrGoHome;
  const { knockoutGame } = meta.getMainObject();
  const prizes: Step[] = knockoutGame?.openWindow ? [(goOn) => knockoutGame.openWindow!(goOn)] : [];
  const stop: Step = (goOn) => {
    meta.stopRumble();
    goOn();
  };
  const victory = outcome === 'win' ? [...prizes, ...showing(levelPlot.windows.knockoutVictory)] : [];
  return [...victory, stop, home];
}

const findEpisode = (number: number) => mirvane.mainObjects!.hose!.episodes![number]!;

function goHome(done: () => void): void {
  if (!isLocalhost()) mirvane.rewardedAdsManager.showInterstitial();
  gotoMainScene(done);
}

function leaveEpisode(done: () => void, number: number): void {
  const hose = mirvane.mainObjects!.hose!;
  mirvane.meta.compound(done, [
    (goOn) => levelPlot.onFinishEpisode(goOn, findEpisode(number)),
    (goOn) => {
      hose.changeEpisodeAnimation = false;
      hose.gotoNextEpisode!(goOn, { target: number + 1 });
    },
  ]);
}
