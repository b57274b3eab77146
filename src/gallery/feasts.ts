/*
 * Shows feasts in their windows, and the guides to three of them. beginFeast puts a mission into
 * the shared manager, with sample rivals and a start in the past, and feastSection makes a window
 * for it. The section feast-days keeps one such mission while its buttons turn the clock, and
 * visit brings the player back to it. The manager outlives a section, so a mission of the same
 * type is removed before a new one is added.
 */
import { director } from '../engine/Director.ts';
import { host } from '../engine/host.ts';
import { ONE_HOUR, ONE_MINUTE, parseInterval } from '../engine/util/intervals.ts';
import {
  ExpeditionFeastWindow,
  KrakenFeastMissionWindow,
  LivesFeastMissionWindow,
  SoftFeastMissionWindow,
} from '../features/missions/feasts/feastWindows.ts';
import { SnailFeastWindow } from '../features/missions/feasts/SnailFeastWindow.ts';
import type { Mission } from '../features/missions/Mission.ts';
import { compoundMissionType, type MissionType, missionTypes } from '../framework/core/missionTypes.ts';
import { Button } from '../framework/ui/Button.ts';
import { HORIZONTAL } from '../framework/ui/kit/constants.ts';
import { Layout } from '../framework/ui/Layout.ts';
import type { Window } from '../framework/ui/windows/Window.ts';
import { WINDOWS_ZORDER } from '../framework/ui/windows/zOrders.ts';
import { GuideWindow } from '../merge/ui/guides/GuideWindow.ts';
import { mirvane } from '../mirvane.ts';
import { turnClock } from './clock.ts';
import type { GallerySection } from './GallerySection.ts';
import { prepareForWindows, windowSection } from './windows.ts';

const NAMES = [
  'Ann',
  'Balthazar the Brave',
  'Chiyo',
  'Dmitri',
  'Edda',
  'Femi',
  'Greta',
  'Hugo',
  'Inés',
  'Jun',
];

/** A new feast, of which this part is over. Everybody plays on while its window is open. */
function beginFeast(type: MissionType, part: number, points: number): Mission {
  const { missionManager, competitionPlayers } = mirvane;
  // Ten names serve thirty players, and from the eleventh on the index is appended to tell them
  // apart: index 9 is Jun, index 10 is Ann 10.
  const profiles = Array.from({ length: 30 }, (_, index) => ({
    id: `sample${index}`,
    name: NAMES[index % NAMES.length]! + (index < NAMES.length ? '' : ` ${index}`),
  }));
  competitionPlayers.replacePlayers(profiles);
  const running = missionManager.findByType(type);
  if (running) missionManager.remove(running);
  const { duration = 0 } = mirvane.missions.get(type)!;
  // The start is moved back by the share that is over: with a duration of two days and a part of
  // 0.5 it lies one day ago.
  const started = host.now() - parseInterval(duration) * part;
  const mission = missionManager.add(type, { started, details: {} });
  mission.update(points);
  return mission;
}

const feastSection = (type: MissionType, Feast: new (mission: Mission) => Window): GallerySection =>
  windowSection(`feast-${type}`, () => new Feast(beginFeast(type, 0.5, 200)));

// ---- a feast from its second day to its prize

const NIGHT = 9 * ONE_HOUR;
/** Milliseconds that the end is awaited, once the clock was turned so far. */
const LAST_MOMENTS = 4000;
/** Seconds until the rivals have played the night. */
const MORNING = 1.5;

/** Looks into the feast; when it is over, on to the prize. */
function visit(mission: Mission): void {
  const { meta } = mirvane;
  // Whether the feast is completed is asked in the second action, when its turn comes, and not
  // when visit is called. Without a prize that action has to call next itself, or the chain would
  // stop there.
  meta.displayIfFree({
    focus: 'feast',
    control: 'MenuBarGoldItem',
    actions: [
      (next) => meta.openWindow(next, () => mission.record.view!(mission)),
      (next) => (mission.isCompleted() ? mission.displayCompleted(next) : next()),
    ],
  });
}

/** The clock runs fast, and can be turned: the buttons stay in reach while the window is open. */
const feastDays: GallerySection = {
  name: 'feast-days',
  build(stage) {
    const { user } = mirvane;
    const bar = prepareForWindows(stage);
    const mission = beginFeast(missionTypes.TYPE_SOFTFEAST, 0.4, 60);
    // Two minutes are added every second, so an hour of the feast passes in about half a minute.
    stage.schedule(() => turnClock(2 * ONE_MINUTE), 1);
    const create = (text: string, onClicked: () => void) =>
      Button.create({ text, width: 165, height: 70, onClicked });
    // The 100 are granted before they are spent, so the button does not depend on what the player
    // has.
    const spend = () => {
      user.setSoft(user.soft + 100);
      user.spendSoft('unit', 100);
    };
    const sleep = () => {
      // Walks over a copy, because a window that closes may drop out of the list during the loop.
      for (const window of [...mirvane.windows.list]) window.close();
      turnClock(NIGHT);
      stage.scheduleOnce(() => visit(mission), MORNING);
    };
    // The last button stops short of the end so that it can be watched: with ten minutes left, the
    // clock is turned by 596000 milliseconds.
    const buttons = Layout.create(
      [
        create('Spend 100', spend),
        create('Sleep', sleep),
        create('The end', () => turnClock(mission.getTimeLeft() - LAST_MOMENTS)),
      ],
      { direction: HORIZONTAL, margin: 10 },
    );
    const scene = director.runningScene!;
    // The buttons belong to the scene and not to the stage, one step above the windows, so their
    // place on the bar is converted to world coordinates. They are centred on the bar, or on its
    // first 660 units if it is wider: a bar of 900 gives x 330.
    scene
      .addChild(buttons, WINDOWS_ZORDER + 1)
      .setPosition(bar.convertToWorldSpace({ x: Math.min(bar.width, 660) / 2, y: bar.height / 2 }));
    Object.assign(scene, { toolMenu: buttons });
    visit(mission);
  },
};

/**
 * One word makes both names: LivesFeast gives the section guide-livesfeast and the window
 * LivesFeastGuideWindow.
 */
const guideSection = (feast: string): GallerySection =>
  windowSection(`guide-${feast.toLowerCase()}`, () => new GuideWindow({ name: `${feast}GuideWindow` }));

const {
  TYPE_EXPEDITION_FEAST: BUILDERS,
  TYPE_SNAIL_FEAST: SNAILS,
  TYPE_DRAGONIA_EXPEDITION: DRAGONIA,
  TYPE_UNDERSEA_EXPEDITION: UNDERSEA,
  TYPE_UNDERSEA2_EXPEDITION: UNDERSEA2,
} = missionTypes;

export const feastSections: GallerySection[] = [
  ...['LivesFeast', 'SoftFeast', 'SnailFeast'].map(guideSection),
  feastDays,
  feastSection(missionTypes.TYPE_LIVESFEAST, LivesFeastMissionWindow),
  feastSection(missionTypes.TYPE_SOFTFEAST, SoftFeastMissionWindow),
  feastSection(missionTypes.TYPE_KRAKENFEAST, KrakenFeastMissionWindow),
  feastSection(compoundMissionType(BUILDERS, DRAGONIA), ExpeditionFeastWindow),
  feastSection(compoundMissionType(BUILDERS, UNDERSEA), ExpeditionFeastWindow),
  feastSection(compoundMissionType(BUILDERS, missionTypes.TYPE_HALLOWEEN_EXPEDITION), ExpeditionFeastWindow),
  feastSection(compoundMissionType(BUILDERS, missionTypes.TYPE_XMAS_EXPEDITION), ExpeditionFeastWindow),
  feastSection(compoundMissionType(SNAILS, UNDERSEA2), SnailFeastWindow),
];
