/*
 * Draws an island from a plan of letters and shows how its fog is opened. The plan yields both the
 * land and the regions: listRegions gathers the cells of a letter under the name of a block, and
 * content joins them with the units. fogSection opens the board with a button that gives what the
 * blocks ask for. The variants for films and for another game change a shared setting first, leave
 * a cleaner to put it back, and then build the same section. The sale opens the board without all
 * this and shows the window of one block.
 */
import { director } from '../engine/Director.ts';
import { Button } from '../framework/ui/Button.ts';
import { ShadowView } from '../framework/ui/windows/ShadowView.ts';
import type { LevelContent } from '../levels/levelContent.ts';
import { findAdvertFogs } from '../merge/fogs/advertFogs.ts';
import { BuyFogWindow } from '../merge/fogs/BuyFogWindow.ts';
import { advertLevels } from '../merge/fogs/Fogs.ts';
import { CenterHintView } from '../merge/hints/CenterHintView.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { handOver } from './handOver.ts';
import { openBoard } from './island.ts';
import { windowSection } from './windows.ts';

/** One letter for each block; small letters are land in the open. */
const plan = [
  '....................',
  '....................',
  '....RRRR..SSSS......',
  '....RRRR..SSSS......',
  '....RRRRooSSSS......',
  '....oooooooooo......',
  '....TTTToooUUUU.....',
  '....TTTToooUUUU.....',
  '....TTTToooUUUU.....',
  '....oooooooooo......',
  '....VVVVooWWWW......',
  '....VVVV..WWWW......',
  '....VVVV..WWWW......',
  '....................',
  '....................',
  '....................',
];
/** What the player still has to do for each when he comes: nothing, gather wands, build and grow, or open another. */
const blocks: Record<string, string> = {
  R: 'fog3',
  S: 'fog13',
  T: 'fog2',
  U: 'fog7',
  V: 'moneyFog1',
  W: 'landmarkfog',
};

const cells = plan.flatMap((row, y) => [...row].map((letter, x) => ({ letter, x, y })));
/**
 * Cells are listed row by row, so in a block four cells wide number 5 is the second cell of the
 * second row: for R the head is x 5, y 3. A letter needs at least six cells in the plan, or its
 * head is undefined.
 */
const listRegions = (names: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(names).map(([letter, key]) => {
      const positions = cells.filter((cell) => cell.letter === letter).map(({ x, y }) => ({ x, y }));
      return [key, { positions, head: positions[5] }];
    }),
  );
/**
 * In the map dots become 0 first, and then whatever is not 0 becomes 1; the other way round the
 * dots would turn into land too. The row "....RRRR..SSSS......" gives 00001111001111000000.
 */
const content = {
  map: plan.map((row) => row.replace(/\./g, '0').replace(/[^0]/g, '1')),
  visibleBox: { width: 1, height: 1 },
  regions: listRegions(blocks),
  field: [
    { code: 'woodgenerator', stage: 0, x: 6, y: 3 },
    { code: 'wood', stage: 3, x: 11, y: 3 },
    { code: 'king', stage: 2, x: 5, y: 7 },
    { code: 'stone', stage: 4, x: 7, y: 8 },
    { code: 'woodsource', stage: 2, x: 6, y: 6 },
    { code: 'stonegenerator', stage: 2, x: 12, y: 7 },
    { code: 'woodchest', stage: 1, x: 5, y: 11 },
    { code: 'woodchest', stage: 1, x: 6, y: 11 },
    { code: 'rubies', stage: 2, x: 4, y: 12 },
    { code: 'coins', stage: 3, x: 7, y: 10 },
    { code: 'wood', stage: 1, x: 8, y: 5 },
  ],
};

/** Fog in all its states. The button gives the player what the next blocks ask for, until all is open. */
const fogSection = (name: string, content: LevelContent): GallerySection => ({
  name,
  async build(stage) {
    mirvane.user.level = 7;
    director.runningScene!.addChild(ShadowView.create());
    const game = await openBoard(stage, content);
    game.setWands(20);
    // Buying is routed to the window directly, so this has to be set before a block is touched.
    game.windows.openBuyFog = (block) => void new BuyFogWindow(block).open();
    const hint = CenterHintView.create(game.centerHint);
    hint.setContentSize(stage.getContentSize());
    hint.setPosition(stage.width / 2, stage.height / 2);
    stage.addChild(hint);
    // The states are calculated before the board appears, and the balloons follow a second later.
    game.fogs.calcFogStates();
    game.showUp(() => {});
    stage.scheduleOnce(() => game.fogs.showBalloons(), 1);
    const give = Button.create({
      text: 'Give',
      width: 200,
      onClicked() {
        // Availability is asked as the loop reaches a block, and those not yet available are
        // passed over until a later press.
        for (const block of game.fogs.blocks.values()) if (block.isAvailable()) handOver(block);
      },
    });
    stage.addChild(give).setPosition(130, 80);
  },
});

/** A level that is played for films. */
const advert: GallerySection = {
  name: 'fog-advert',
  build(stage) {
    // The hook sits on a shared object, so it is set before the board is opened and deleted when
    // the stage is cleaned.
    advertLevels.findFogs = () => findAdvertFogs('ads', 0);
    stage.addCleaner(() => delete advertLevels.findFogs);
    // The cells stay the same and get other names: those of R become fog1. Below, the new regions
    // replace the old ones while map and field are kept.
    const names = { R: 'fog1', S: 'fog2', T: 'fog3', U: 'fog4', V: 'moneyFog0', W: 'fog99' };
    return fogSection('fog-advert', { ...content, regions: listRegions(names) }).build(stage);
  },
};

/** As other games of the family show it. */
const elsewhere: GallerySection = {
  name: 'fog-elsewhere',
  build(stage) {
    const { config } = mirvane;
    // The name is read before it is overwritten, since the cleaner puts this value back.
    const { name } = config;
    config.name = 'drovane';
    stage.addCleaner(() => Object.assign(config, { name }));
    return fogSection('fog-elsewhere', content).build(stage);
  },
};

const sale: GallerySection = {
  name: 'fog-sale',
  async build(stage) {
    const game = await openBoard(stage, content);
    // This is the block drawn with V in the plan; its name has to stay in the list of blocks for
    // the window to have something to sell.
    const block = game.fogs.blocks.get('moneyFog1')!;
    await windowSection('fog-sale', () => new BuyFogWindow(block)).build(stage);
  },
};

export const fogSections = [fogSection('fog', content), advert, elsewhere, sale];
