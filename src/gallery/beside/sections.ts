import { json } from '../../boot/resources/links.ts';
import { host } from '../../engine/host.ts';
import { ONE_DAY } from '../../engine/util/intervals.ts';
import { FORCES } from '../../features/hud/forces/forcesTable.ts';
import type { MissionLogic } from '../../features/missions/MissionLogic.ts';
import type { MissionTypeRow } from '../../features/missions/MissionRecord.ts';
import { EventManager } from '../../framework/core/calendar/EventManager.ts';
import { type MissionType, missionTypes } from '../../framework/core/missionTypes.ts';
import { PersonsLibrary } from '../../framework/ui/persons/PersonsLibrary.ts';
import { BonusWorldConfig } from '../../levelgames/bonusworld/BonusWorldConfig.ts';
import { BonusWorldMissionLogic } from '../../levelgames/bonusworld/BonusWorldMissionLogic.ts';
import { BonusWorldScene } from '../../levelgames/bonusworld/BonusWorldScene.ts';
import { bonusWorldPlacements } from '../../levelgames/bonusworld/bonusWorldPlacements.ts';
import { WardRobeMissionLogic } from '../../levelgames/wardrobe/WardRobeMissionLogic.ts';
import { WardrobeRulesWindow } from '../../levelgames/wardrobe/WardrobeRulesWindow.ts';
import { WardrobeWindow } from '../../levelgames/wardrobe/WardrobeWindow.ts';
import { wardrobePlacement } from '../../levelgames/wardrobe/wardrobePlacement.ts';
import { Episode } from '../../levels/Episode.ts';
import type { Level } from '../../levels/Level.ts';
import { mirvane } from '../../mirvane.ts';
import type { GallerySection } from '../GallerySection.ts';
import { loadBundles } from '../loadBundles.ts';
import { type PracticeRivals, practiceRivals } from '../practice/practiceRivals.ts';
import { practiceTypes } from '../practice/practiceTypes.ts';
import { section as lists } from './lists.ts';
import { visitLevels } from './visitLevels.ts';

const MATCH = practiceTypes[0]!;
const WORDS = practiceTypes[2]!;

const findMission = (type: MissionType) =>
  mirvane.missionManager.findByType(type) ?? mirvane.missionManager.add(type);

const wardrobe: MissionTypeRow = {
  ...{ type: missionTypes.TYPE_WARDROBE, name: 'Wardrobe', duration: '7 days' },
  sideBarJson: json('wardrobe_window', 'wardrobe_icon_json'),
  logic: WardRobeMissionLogic,
  view: (mission) => new WardrobeWindow(mission).open(),
};

/** The hero has costumes only here. */
async function dressHero(): Promise<() => void> {
  await loadBundles(['wardrobe_hero']);
  const hero = PersonsLibrary.getPerson('hero')!;
  const usual = hero.json;
  hero.json = json('wardrobe_hero', 'hero_json');
  return () => {
    hero.json = usual;
  };
}

const bonusWorld: MissionTypeRow = {
  ...{ type: missionTypes.TYPE_BONUS_WORLD, name: 'BonusWorld', duration: '7 days' },
  ...{ sideBarJson: BonusWorldConfig.summer.sideBarJson, iconForce: FORCES.BONUS_WORLD.id },
  logic: BonusWorldMissionLogic,
  scene: (mission) => new BonusWorldScene(mission),
};

/** Only counts. */
class Collecting implements MissionLogic {}

function findFirstLevel(): Level {
  const { episodeNo, levelNo } = mirvane.user.getCurrentLevel();
  return new Episode(episodeNo).getLevel(levelNo)!;
}

/** It is summer. */
function beginSummer(): () => void {
  const { eventManager } = mirvane;
  const day = (distance: number) => new Date(host.now() + distance * ONE_DAY).toISOString();
  const summer = { features: ['bonusworld'], options: { bonusWorldType: 'summer' } };
  mirvane.eventManager = new EventManager([
    { ...summer, start: day(-2), finish: day(5) },
  ]).setCurrentFeatures();
  return () => {
    mirvane.eventManager = eventManager;
  };
}

const race = (name: string, kind: PracticeRivals): GallerySection =>
  visitLevels(name, {
    type: WORDS,
    prepare: () => practiceRivals.begin(kind),
    listDoors: () => [{ text: 'Race', open: (done) => findFirstLevel().play(done) }],
  });

/** What is collected in levels counts for a tournament. */
const collecting = (name: string, type: number, title: string): GallerySection => {
  const row: MissionTypeRow = {
    ...{ type, name: title, duration: '2 days', sideBarJson: false },
    logic: Collecting,
  };
  return visitLevels(name, {
    type: MATCH,
    extras: () => ({ records: name, missions: [row] }),
    listDoors() {
      findMission(type);
      return [{ text: 'Level', open: (done) => findFirstLevel().play(done) }];
    },
  });
};

export const besideSections: GallerySection[] = [
  lists,
  visitLevels('levels-wardrobe', {
    type: MATCH,
    extras: () => ({ records: 'wardrobe', missions: [wardrobe], placements: wardrobePlacement }),
    prepare: dressHero,
    listDoors() {
      const { meta } = mirvane;
      const mission = findMission(missionTypes.TYPE_WARDROBE);
      return [
        { text: 'Wardrobe', open: (done) => meta.openWindow(done, () => new WardrobeWindow(mission).open()) },
        {
          text: 'All costumes',
          open: (done) => meta.openWindow(done, () => new WardrobeRulesWindow(mission).open()),
        },
      ];
    },
  }),
  visitLevels('levels-bonus-world', {
    type: MATCH,
    extras: () => ({
      ...{ records: 'summer', missions: [bonusWorld], placements: bonusWorldPlacements },
      ownEpisodes: ['bonus_world_summer'],
    }),
    prepare: beginSummer,
    listDoors() {
      const mission = findMission(missionTypes.TYPE_BONUS_WORLD);
      return [{ text: 'Bonus world', open: (done) => mission.useMissionIntent(done) }];
    },
  }),
  race('levels-rivals', 'tournament'),
  race('levels-knockout', 'knockout'),
  collecting('levels-clovers', missionTypes.TYPE_COMBO, 'MagicTournament'),
  collecting('levels-roses', missionTypes.TYPE_COLLECT_MARK, 'RoseTournament'),
  collecting('levels-tulips', missionTypes.TYPE_BURN_NEARBY, 'TulpanTournament'),
];
