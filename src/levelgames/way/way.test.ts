/*
 * Checks the way through the levels: paging, the buildings' map, comics, daily bonuses and levels,
 * rewards, the first scene and the passage between episodes. Scenes run on a test stage whose
 * frames are advanced by hand, and days pass on a test clock. Most cases put their own pieces into
 * the shared mirvane, bundles or styles objects, so a case has to set up whatever state it depends
 * on.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { useTestClock } from '../../../test/clock.ts';
import { playLevels, startLevels } from '../../../test/levels.ts';
import { makeStage } from '../../../test/stage.ts';
import { touches } from '../../../test/touches.ts';
import { styles } from '../../boot/base/styles.ts';
import { bundles } from '../../boot/resources/bundles.ts';
import { host } from '../../engine/host.ts';
import { loader } from '../../engine/Loader.ts';
import { Node } from '../../engine/Node.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import type { EpisodeOnMap } from '../../framework/core/mainObject.ts';
import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { FixedWidthScene } from '../../framework/ui/windows/FixedWidthScene.ts';
import { Episode } from '../../levels/Episode.ts';
import { mirvane } from '../../mirvane.ts';
import { ComicsPlayer } from './ComicsPlayer.ts';
import { ComicsScene } from './ComicsScene.ts';
import { DailyLevel } from './DailyLevel.ts';
import { levelPlot } from './levelPlot.ts';
import { MiniGame } from './MiniGame.ts';
import { Pagination } from './Pagination.ts';
import { type Page, PagingScrollView } from './PagingScrollView.ts';
import { prepareRewardByRich } from './prepareRewardByRich.ts';
import { type Building, WorldMap } from './WorldMap.ts';

// Runs before each case, so that what one of them replaced in the game or in wideMode is set up
// again for the next.
beforeEach(() => {
  playLevels();
  mirvane.wideMode = { mode: 0 } as typeof mirvane.wideMode;
});

it('turns pages only after a clear pull, and stops at both ends', () => {
  const stage = makeStage();
  const view = stage.scene.addChild(
    PagingScrollView.create({
      styles: { visiblePages: 1 },
      pageWidth: 1000,
      pageHeight: 1000,
      amountPages: 3,
    }),
  );
  view.setContentSize(1000, 1000);
  // A page needs no more here than a node with its number.
  for (let pageNo = 0; pageNo < 3; pageNo++) view.addPage(Object.assign(new Node(), { pageNo }) as Page);
  const asked: string[] = [];
  view.onNextPageListener = () => asked.push('next');
  view.onPrevPageListener = () => asked.push('previous');
  const { drag } = touches(stage);
  // Gives the container's place right after the drag, read before the frames that let it settle.
  const pull = (by: number) => {
    drag({ x: 500, y: 500 }, { x: 500 + by, y: 500 });
    const place = view.container.x;
    stage.frame(0.1, 4);
    return place;
  };
  // A pull of 40 moves the page but asks for nothing, and the container is back at 0 afterwards.
  // The array is evaluated from left to right, so the second value is read after settling.
  expect([pull(-40), view.container.x, asked]).toEqual([-40, 0, []]);
  // 60 is enough to ask for the next page. The listener merely notes it, so the view still stands
  // at the first page.
  expect([pull(-60), asked]).toEqual([-60, ['next']]);
  view.scrollToCurrentPage(true);
  // There is nothing before the first page: the container does not move and 'previous' is not
  // asked for.
  expect([pull(60), asked]).toEqual([0, ['next']]);
  expect(view.getVisiblePages().map(({ pageNo }) => pageNo)).toEqual([0]);
});

it('the buildings’ map stays at the last of two goals, and both are told', () => {
  const stage = makeStage();
  // The map asks whether it is in the editor, so an environment has to be there before it is
  // created.
  mirvane.environment = { isEditorScene: () => false } as typeof mirvane.environment;
  loader.put('place/mapData', { map: { width: 4000, height: 3000 } });
  bundles.world_map = { urls: {}, frames: {}, jsons: { mapData: 'place/mapData' } };
  const map = stage.scene.addChild(WorldMap.create());
  const [near, far] = [1500, 2500].map(
    (x): Building => ({
      ...{ name: `${x}`, x, y: 1500, amountStages: 1, createView: () => new Node() },
      ...{ isComplete: () => false, canTouch: () => true, onClick() {} },
    }),
  ) as [Building, Building];
  map.showBuildings([near, far]);
  const told: string[] = [];
  map.scrollTo(near, true);
  map.scrollTo(far, false, () => told.push('far'));
  // One frame leaves the scroll to the far building under way when the next goal replaces it.
  stage.frame(0.1);
  map.scrollTo(near, false, () => told.push('near'));
  stage.frame(0.1, 20);
  // The interrupted scroll must still call back, or whoever waits for it would hang. The names are
  // sorted because their order does not matter here. The near building ends in the middle: half
  // the width minus its x of 1500.
  expect([map.container.x, told.sort()]).toEqual([map.width / 2 - near.x, ['far', 'near']]);
});

it('tells of each page that comes and goes', () => {
  const log: unknown[] = [];
  const pagination = new Pagination(3);
  for (const name of ['changePage', 'lastPage', 'addPage', 'removePage'] as const)
    pagination.on(name, (page?: number) => log.push(page === undefined ? name : `${name} ${page}`));
  // Empties the log, acts, and gives the events followed by the current page and the total.
  const after = (act: () => void) => {
    log.length = 0;
    act();
    return [...log, pagination.getCurrent(), pagination.getTotal()];
  };
  // Removing the current page moves on to page 1 first; once page 0 is gone, that page has become
  // number 0 of 2.
  expect(after(() => pagination.removePage(0))).toEqual(['changePage 1', 'removePage 0', 0, 2]);
  expect(after(() => pagination.nextPage())).toEqual(['changePage 1', 1, 2]);
  // At the end the page stays, and lastPage is told instead of changePage.
  expect(after(() => pagination.nextPage())).toEqual(['lastPage', 1, 2]);
  // A page before the current one goes: the index drops from 1 to 0, but the page shown is the
  // same, so no changePage.
  expect(after(() => pagination.removePage(0))).toEqual(['removePage 0', 0, 1]);
  // The last remaining page cannot be removed, and nothing is told.
  expect(after(() => pagination.removePage(0))).toEqual([0, 1]);
});

it('a comic stays at its last picture for as long as persons talk', () => {
  const setAnimation = vi.fn();
  const player = new ComicsPlayer([{ idleAnimation: 'night', dialogueStages: 3 }, { idleAnimation: 'day' }], {
    setAnimation,
    setCompleteListener() {},
  });
  const shown = Array.from({ length: 6 }, () => {
    player.onChangeStage();
    // The second argument of the latest call is the name of the animation.
    return setAnimation.mock.lastCall![1];
  });
  // Three dialogue stages hold the first picture for three steps. The second picture has no
  // successor, so further steps repeat it.
  expect(shown).toEqual(['night', 'night', 'night', 'day', 'day', 'day']);
});

it('three boxes are there once a day, whatever the clock says', () => {
  const clock = useTestClock();
  const day = parseInterval('1 day');
  const rewards = { MiniGame: [{ coins: 5 }] };
  // Acts out a new start of the game: what was saved is flushed and a fresh MiniGame has to find
  // out for itself whether the boxes were opened.
  const restart = () => {
    DataLoader.flushAll();
    startLevels();
    return new MiniGame(false, rewards).start();
  };
  const bonus = new MiniGame(true, rewards).start();
  expect(bonus.locked).toBe(false);
  bonus.open();
  clock.advance(day / 2);
  // Half a day after opening, the boxes are still closed, even for the new object.
  expect(restart().locked).toBe(true);
  clock.advance(day / 2 + 1000);
  // One day and a second after opening, the old object and a new one agree that they may be
  // opened.
  expect([bonus.locked, restart().locked]).toEqual([false, false]);
  bonus.open();
  // The clock is set back three days. Counted from the old opening, the wait would be about four
  // days; it is cut to one day from now.
  clock.sleep(-3 * day);
  const again = restart();
  expect([again.locked, again.when - host.now()]).toEqual([true, day]);
});

it('what was opened on one device is closed on the others', () => {
  useTestClock();
  const hour = parseInterval('1 hour');
  const bonus = new MiniGame(true, { MiniGame: [{ coins: 5 }] }).start();
  // Passes on an event the given number of hours from now, as if it came from another device.
  const take = (hours: number) => {
    bonus.updateInfo({ event: host.now() + hours * hour });
    return bonus.locked;
  };
  // An hour ago is over and locks nothing. 25 hours is longer than the one day a box can be
  // closed, so it is ignored. 7 hours is accepted.
  expect([take(-1), take(25), take(7)]).toEqual([false, false, true]);
  expect(bonus.getInfo()).toEqual({ event: host.now() + 7 * hour });
});

// The 30 levels go round by days: the first row is number 0, 29 days later it is 29, and the day
// after that is 0 again. The day before the first row gives 29, not a negative number.
it.each([
  ['191217', 0],
  ['200115', 29],
  ['200116', 0],
  ['191216', 29],
])('the level of the day %s is number %i', (event, levelNo) => {
  vi.stubGlobal('location', { search: `?event=dailylevel${event}`, host: 'game.test' });
  bundles.episode_daily_levels = { urls: {}, frames: {}, jsons: {}, levelsAmount: 30 };
  const daily = new DailyLevel({}).load();
  expect([daily.isStartFromPortlet(), daily.getCurrentLevel()]).toEqual([true, levelNo]);
  vi.unstubAllGlobals();
});

it('the level of the day is done for today, and an address without a day is ignored', () => {
  // Month 13 does not exist, so the address is ignored and the day comes from the clock.
  vi.stubGlobal('location', { search: '?event=dailylevel991399', host: 'game.test' });
  bundles.episode_daily_levels = { urls: {}, frames: {}, jsons: {}, levelsAmount: 30 };
  const clock = useTestClock(Date.UTC(2026, 0, 15, 12));
  const daily = new DailyLevel({}).load();
  expect([daily.isStartFromPortlet(), daily.getCurrentEvent(), daily.isActive()]).toEqual([
    false,
    '260115',
    true,
  ]);
  vi.spyOn(daily, 'getStatus').mockReturnValue('');
  daily.onWin({});
  // A newly loaded object knows of the win too, so it is kept outside the one that was played.
  expect([daily.isActive(), new DailyLevel({}).load().isActive()]).toEqual([false, false]);
  clock.advance(parseInterval('1 day'));
  // The next day has a level of its own, and the object made the day before notices the change as
  // well.
  expect([daily.isActive(), new DailyLevel({}).load().isActive()]).toEqual([true, true]);
  vi.unstubAllGlobals();
});

it('whoever has much gets less gold, and something else besides', () => {
  // Never having paid lets the strictest row apply, the one that asks for three days without a
  // payment.
  Object.assign(mirvane, { paymentsHistory: { getLastPaymentTime: () => undefined } });
  mirvane.user.gold = 1200;
  const rich = prepareRewardByRich({ gold: 33 });
  // 33 at a tenth is 3.3, rounded up to 5. Which bonus is drawn is random, so the case only looks
  // for some further key.
  expect([rich.gold, Object.keys(rich).length > 1]).toEqual([5, true]);
  expect(prepareRewardByRich({ gold: 33 }, 10).gold).toBe(10);
  mirvane.user.gold = 10;
  // With 10 gold no row matches, yet rounding still makes 35 of 33. A reward of coins is left
  // alone.
  expect([prepareRewardByRich({ gold: 33 }), prepareRewardByRich({ coins: 3 })]).toEqual([
    { gold: 35 },
    { coins: 3 },
  ]);
});

it('names the first scene without opening it', () => {
  class Home extends FixedWidthScene {}
  class Play extends FixedWidthScene {}
  mirvane.mainScenes = { HoseScene: Home, GameScene: Play };
  // Compares by class, as the scene itself is not opened.
  const first = () => levelPlot.firstScene().constructor;
  expect(first()).toBe(Home);
  Object.assign(mirvane.user, { episode: 0, level: 0 });
  // At the very first level the player goes straight into the game.
  expect(first()).toBe(Play);
  styles.comicses.begin = { json: 'story', stages: [], dialogue: [] };
  // A comic told at the beginning comes before that first level.
  expect(first()).toBe(ComicsScene);
  mirvane.config.source = 'playable';
  mirvane.mainScenes.PlayableAdsScene = Home;
  // A playable advert has its own first scene, whatever the comic and the player's progress say.
  expect(first()).toBe(Home);
});

it('after the last level of an episode the map leads on to the next one', () => {
  const log: string[] = [];
  const page = (number: number): EpisodeOnMap => ({
    pageNo: number,
    isComingSoon: () => false,
    animatePass: (done) => {
      log.push(`${number} is passed`);
      done();
    },
    animateOpen: (done) => {
      log.push(`${number} opens`);
      done();
    },
  });
  mirvane.mainObjects = {
    hose: {
      episodes: [page(0), page(1), page(2)],
      gamePlayed() {},
      gotoNextEpisode(done, { target }) {
        log.push(`on to ${target}`);
        done();
      },
    },
  };
  // Scene changes and adverts are answered at once or do nothing, so the whole chain ends within
  // one call and the log can be read right after it.
  Object.assign(mirvane, { travelBook: { gotoMainScene: (done: () => void) => done() } });
  mirvane.rewardedAdsManager.showInterstitial = () => {};
  // Rebuilds the state after a win: the player has already moved on, to the next level or, after
  // level 14, to episode 2. The focus closes the list; false means that the chain has released it.
  const leave = (levelNo: number) => {
    log.length = 0;
    const level = new Episode(1).getLevel(levelNo)!;
    level.lastPlay = { isPassed: true, wasCurrent: true };
    Object.assign(
      mirvane.user,
      levelNo === 14 ? { episode: 2, level: 0 } : { episode: 1, level: levelNo + 1 },
    );
    mirvane.meta.displayIfFree({ focus: 'leave', action: (done) => levelPlot.GameLeave(done, { level }) });
    return [...log, mirvane.meta.focus];
  };
  // In the middle of an episode the map shows nothing.
  expect(leave(8)).toEqual([false]);
  expect(leave(14)).toEqual(['1 is passed', 'on to 2', '2 opens', false]);
  // Some games say more.
  const say = (what: string) => (number: number) => void log.push(`window: ${what} ${number}`);
  levelPlot.windows = { finishEpisode: say('end of'), startEpisode: say('begin of') };
  const end = ['window: end of 1', '1 is passed', 'on to 2', '2 opens'];
  // The window for the end comes before the page is marked as passed.
  expect(leave(14)).toEqual([...end, false]);
  mirvane.config.name = 'brastow';
  // Under this name the window for the new episode follows as well, after its page has opened.
  expect(leave(14)).toEqual([...end, 'window: begin of 2', false]);
  log.length = 0;
  Object.assign(mirvane.user, { episode: 0, level: 0 });
  mirvane.meta.displayIfFree({ focus: 'start', action: levelPlot.onStartup });
  // At the start of the first episode there is nothing to pass or to leave, so the page opens
  // directly.
  expect(log).toEqual(['0 opens', 'window: begin of 0']);
  // levelPlot is shared, so the windows are taken away again.
  levelPlot.windows = {};
});
