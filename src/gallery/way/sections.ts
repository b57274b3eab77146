/*
 * Lists the gallery pages around the level games: the map for an advanced and for a new player,
 * the place with buildings, and windows that need level styles. The map pages enter a practice
 * game, change the shared mirvane state and the plot, and then go to a scene of their own. Leaving
 * undoes the practice and clears what the map has left in mirvane.
 */
import { styles } from '../../boot/base/styles.ts';
import { json } from '../../boot/resources/links.ts';
import { Plot } from '../../features/hud/Plot.ts';
import { RIVAL_NAMES } from '../../features/missions/competition/rivalNames.ts';
import { gotoMainScene } from '../../framework/core/Scenes.ts';
import type { Window } from '../../framework/ui/windows/Window.ts';
import { installLevelGameStyles } from '../../levelgames/styles.ts';
import { AllDoneWindow } from '../../levelgames/way/AllDoneWindow.ts';
import { DailyLevel } from '../../levelgames/way/DailyLevel.ts';
import { DailyLevelWindow } from '../../levelgames/way/DailyLevelWindow.ts';
import { FinisherWindow } from '../../levelgames/way/FinisherWindow.ts';
import { levelPlot } from '../../levelgames/way/levelPlot.ts';
import { MiniGame } from '../../levelgames/way/MiniGame.ts';
import { MiniGameWindow } from '../../levelgames/way/MiniGameWindow.ts';
import { mirvane } from '../../mirvane.ts';
import type { GallerySection } from '../GallerySection.ts';
import { enterPractice, loadLevelPlay, type PracticeExtras } from '../practice/enterPractice.ts';
import { practiceTypes } from '../practice/practiceTypes.ts';
import { windowSection } from '../windows.ts';
import { LevelMapScene } from './LevelMapScene.ts';
import { section as place } from './place.ts';

/**
 * A function, so that the json is looked up when the story is opened and not when the module
 * loads.
 */
const comics = () => ({
  json: json('comicses', 'lantern_json'),
  stages: [{ showAnimation: 'find', idleAnimation: 'glow', dialogueStages: 2 }, { idleAnimation: 'morning' }],
  dialogue: ['Comics.begin.1', 'Comics.begin.2', 'Comics.begin.3'].map((text) => ({ text })),
});

/** Whoever plays there has all that is around the levels. */
const FAR: PracticeExtras = { records: 'map', episodes: 3, start: { episode: 2, level: 13 } };

/** From level to level on a map. A new player hears how it all began, and somebody talks after his first level. */
function way(name: string, isNew: boolean): GallerySection {
  // What enterPractice returns, kept from build for leave. It is undefined before a visit and
  // after one.
  let leave: (() => void) | undefined;
  return {
    name,
    async build() {
      const { meta } = mirvane;
      leave = await enterPractice(practiceTypes[0]!, isNew ? {} : FAR);
      // Set after the practice is entered and before the scene is asked for below, so that the map
      // is in place by then.
      mirvane.mainScenes.HoseScene = LevelMapScene;
      // Enough of them for a tournament.
      if (!isNew) mirvane.competitionPlayers.replacePlayers(RIVAL_NAMES.map((id) => ({ id, name: id })));
      if (isNew) {
        // Back to the very first level, and saved, before the plot starts from there.
        Object.assign(mirvane.user, { episode: 0, level: 0 }).save();
        styles.comicses.begin = comics();
        levelPlot.talks.finishLevel1 = { dialogue: [{ text: 'Comics.talk' }] };
      }
      meta.displayIfFree({ focus: 'gallery', action: isNew ? Plot.onStartup : gotoMainScene });
    },
    leave() {
      // Without a play button here, the next map creates a fresh one instead of keeping that of
      // the last visit.
      Object.assign(mirvane, { playButton: undefined, mainObjects: undefined });
      levelPlot.talks = {};
      // Does nothing if build has not come as far as entering the practice.
      leave?.();
      leave = undefined;
    },
  };
}

/** A window of games with levels, which have texts of their own. */
const levelWindow = (name: string, create: () => Window): GallerySection => ({
  name,
  // Styles and resources come first; the window itself is created later, inside windowSection.
  async build(stage) {
    installLevelGameStyles();
    await loadLevelPlay();
    await windowSection(name, create).build(stage);
  },
});

export const waySections: GallerySection[] = [
  way('levels-map', false),
  way('levels-story', true),
  place,
  levelWindow('three-boxes', () => {
    // Started before its window is made. The same 50 coins are named twice: in the game's rewards
    // and as the prize given to the window.
    const bonus = new MiniGame(true, { MiniGame: [{ coins: 50 }] }).start();
    return new MiniGameWindow(bonus, { coins: 50 });
  }),
  levelWindow('level-of-the-day', () => new DailyLevelWindow(new DailyLevel({}))),
  levelWindow('levels-finished', () => new FinisherWindow()),
  levelWindow('levels-all-done', () => new AllDoneWindow()),
];
