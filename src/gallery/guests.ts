import { json } from '../boot/resources/links.ts';
import type { Point } from '../engine/geometry.ts';
import { host } from '../engine/host.ts';
import type { Node } from '../engine/Node.ts';
import { ONE_DAY } from '../engine/util/intervals.ts';
import type { Mission } from '../features/missions/Mission.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import { ParseKey } from '../map2d/unitKeys.ts';
import { UnitIconJson } from '../map2d/view/unitPictures.ts';
import { SpecialOffer } from '../merge/components/SpecialOffer.ts';
import { PIXELS_ZORDER, PixelsPlannerView } from '../merge/pixels/PixelsPlannerView.ts';
import { PixelsSwarm } from '../merge/pixels/PixelsSwarm.ts';
import { bindWindows } from '../merge/ui/bindWindows.ts';
import { mirvane } from '../mirvane.ts';
import type { PageId } from '../units/families/Family.ts';
import type { UnitReference } from '../units/families/StageRecord.ts';
import { useSampleAdverts } from './adverts.ts';
import type { GallerySection } from './GallerySection.ts';
import { content, goAbroad, openBoard } from './island.ts';
import { loadBundles } from './loadBundles.ts';
import { prepareForWindows } from './windows.ts';

/** The creatures of a swarm: in the air, and when they are caught. */
const pixels: GallerySection = {
  name: 'pixels',
  async build(stage) {
    await loadBundles(['game']);
    ['standart', 'energy', 'coin', 'telly'].forEach((skin, row) => {
      ['animation', 'animation2'].forEach((animation, column) => {
        const spine = stage.addChild(new Spine(json('pixels', 'pixels_json')));
        spine.setSkin(skin);
        spine.setAnimation(0, animation, true);
        spine.setPosition(170 + column * 190, stage.height - 260 - row * 200);
      });
    });
  },
};

/** Swarm after swarm, right on the screen. */
const swarm: GallerySection = {
  name: 'swarm',
  async build(stage) {
    const game = await openBoard(stage, content);
    const board = game.map.getView()!;
    board.animations.addChild(PixelsPlannerView.create(game, board), PIXELS_ZORDER);
    const send = () => new PixelsSwarm(game.pixelsPlanner, 6).createPixels();
    send();
    stage.schedule(send, 20);
  },
};

/** What rises out of the sea, and what comes over it. */
const sea: GallerySection = {
  name: 'sea-guests',
  async build(stage) {
    const units = ['kraken_0', 'kraken_1', 'kraken_2', 'caravanship_0'].map(
      (key) => ParseKey(key) as UnitReference,
    );
    const names = units.map(({ code }) => `unit_${code}`);
    await loadBundles(names);
    units.forEach((unit, row) => {
      const animations = new Spine(UnitIconJson(unit)!).listAnimations();
      animations.forEach((animation, column) => {
        const spine = stage.addChild(new Spine(UnitIconJson(unit)!));
        spine.setAnchorPoint(0.5, 0);
        spine.setScale(0.8);
        spine.setAnimation(0, animation, true);
        spine.setPosition(170 + column * 260, stage.height - 260 - row * 270);
      });
    });
  },
};

const bay = {
  map: ['00000990', '00000990', '00011100', '00111100', '99111100', '99111000', '00009900', '00009900'],
  visibleBox: { width: 1, height: 1 },
  regions: {
    monsters: {
      positions: [
        { x: 0, y: 4 },
        { x: 4, y: 6 },
      ],
    },
    ships: { positions: [{ x: 5, y: 0 }] },
  },
  field: [{ code: 'wood', stage: 1, x: 4, y: 3 }],
};

/** Krakens to fight, and the ship of a caravan that comes in. */
const harbour: GallerySection = {
  name: 'harbour',
  async build(stage) {
    const game = await openBoard(stage, bay);
    game.setWands(900);
    game.monstersPlanner.getCurrentMonster = () => 'kraken';
    game.monstersPlanner.spawnToAllSlots();
    const ship = game.shipsPlanner.spawnUnit()!.findComponent('Ship')!;
    const caravan = { getTimeLeft: () => 2 * ONE_DAY, isRunning: () => true, record: { duration: '3 days' } };
    ship.getMission = () => caravan as Mission;
  },
};

/** Nobody speaks, so that others need not wait. */
function skipQuests(stage: Node): void {
  const { gameModes } = mirvane;
  gameModes.skipQuests = true;
  stage.addCleaner(() => {
    gameModes.skipQuests = false;
  });
}

/** A plane brings parcels, by turns for an advert and for gold. */
const parcels: GallerySection = {
  name: 'parcels',
  async build(stage) {
    stage.addCleaner(useSampleAdverts('ready'));
    await loadBundles(['specialoffer']);
    skipQuests(stage);
    const { specialOfferPlanner } = await openBoard(stage, content);
    const { TYPE_ADS, TYPE_RUBY } = SpecialOffer;
    const send = (type: number, target: UnitReference & Point) =>
      specialOfferPlanner.planNext({ type, target });
    send(TYPE_ADS, { code: 'stone', stage: 2, x: 6, y: 11 });
    stage.scheduleOnce(() => send(TYPE_RUBY, { code: 'wood', stage: 7, x: 8, y: 8 }), 4);
  },
};

/** Guests of the tower, and what lies there for them. They have thought of their wishes long ago. */
const tower = (name: string, page: PageId, units: readonly (UnitReference & Point)[]): GallerySection => ({
  name,
  async build(stage) {
    await goAbroad(stage, page);
    prepareForWindows(stage);
    skipQuests(stage);
    const appearTime = host.now() - ONE_DAY;
    const game = await openBoard(stage, {
      ...content,
      field: units.map((unit) => ({ ...unit, appearTime })),
    });
    // The small board belongs to no page.
    Object.defineProperty(game.level.episode, 'families', {
      value: mirvane.families.listExpeditionCodes(page),
    });
    bindWindows(game);
  },
});

/** One of them has got all that he wishes for. */
const wishes = tower('wishes', 'rapunzel', [
  { code: 'rpprince', stage: 0, x: 6, y: 3 },
  { code: 'rpthrone', stage: 0, x: 4, y: 7 },
  { code: 'rpdoll', stage: 3, x: 9, y: 7 },
  { code: 'rpcomb', stage: 1, x: 9, y: 9 },
]);

/** The trolley waits for a part that the centaur can make; the crane has got his. */
const repairs = tower('repairs', 'rapunzel2', [
  { code: 'rpcentaur', stage: 1, x: 6, y: 3 },
  { code: 'rptrolley', stage: 0, x: 4, y: 7 },
  { code: 'rpcrane', stage: 1, x: 7, y: 7 },
  { code: 'rpcampaign', stage: 4, x: 9, y: 5 },
  { code: 'rpdoll', stage: 3, x: 10, y: 9 },
]);

/** Everybody in the snow can trade at once: for planks, for a part of the plane, and for the next piece of the bridge. */
const planks = tower('planks', 'xmas', [
  { code: 'xmlamberjack', stage: 0, x: 6, y: 3 },
  { code: 'xmgnome', stage: 0, x: 8, y: 5 },
  { code: 'xmplane', stage: 0, x: 4, y: 7 },
  { code: 'xmbridge', stage: 0, x: 7, y: 8 },
  { code: 'xmtoy', stage: 2, x: 10, y: 5 },
  { code: 'xmgiftball', stage: 2, x: 10, y: 6 },
  { code: 'xmorder', stage: 0, x: 10, y: 7 },
  { code: 'xmorder', stage: 0, x: 10, y: 8 },
  { code: 'xmorder', stage: 3, x: 9, y: 10 },
  { code: 'xmgiftball', stage: 0, x: 10, y: 9 },
  { code: 'xmgiftball', stage: 0, x: 10, y: 10 },
  { code: 'xmgiftball', stage: 5, x: 6, y: 6 },
]);

export const guestSections = [pixels, swarm, sea, harbour, parcels, wishes, repairs, planks];
