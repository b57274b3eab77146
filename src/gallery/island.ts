/*
 * Opens running boards to look at and play on, from maps written here or levels loaded from their
 * episodes. The sections end in openBoard, which wraps the content in a demo level, starts a game
 * on it and puts its view into a scroll view on the stage. Those of other boards first go through
 * goAbroad, which changes the travel book's current page and the skins and has a cleaner put them
 * back. So the page is already current by the time the game opens.
 */
import { bundles } from '../boot/resources/bundles.ts';
import type { Node } from '../engine/Node.ts';
import { Sprite } from '../engine/Sprite.ts';
import { fetchBoard } from '../expeditions/boards/boards.ts';
import { ExpeditionPage } from '../expeditions/travelBook/ExpeditionPage.ts';
import { PAGES } from '../expeditions/travelBook/pages.ts';
import { ScrollView } from '../framework/ui/scroll/ScrollView.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import { Episode } from '../levels/Episode.ts';
import type { Level } from '../levels/Level.ts';
import type { LevelContent } from '../levels/levelContent.ts';
import { Map2dView } from '../map2d/view/Map2dView.ts';
import { UnitOnCell } from '../map2d/view/UnitOnCell.ts';
import { Merge } from '../merge/game/Merge.ts';
import { installInfoPanel } from '../merge/ui/info/installInfoPanel.ts';
import { installBoardViews } from '../merge/ui/installBoardViews.ts';
import { mirvane } from '../mirvane.ts';
import type { PageId } from '../units/families/Family.ts';
import type { GallerySection } from './GallerySection.ts';
import { loadBundles } from './loadBundles.ts';

/** Coasts, cliffs and slopes of every kind of ground. */
export const content = {
  map: [
    '00000000000000',
    '00011101110000',
    '00111111111000',
    '01112221111100',
    '01112222111100',
    '00111222110000',
    '01111111100000',
    '01111111111100',
    '00111111111100',
    '01111001111100',
    '00111001111100',
    '00011111111100',
    '00000111110000',
    '00000000000000',
  ],
  terrains: [
    '..............',
    '...iii.iii....',
    '..iiiiiiii....',
    '.ppp..........',
    '.pppp.........',
    '..ppp.........',
    '..............',
    '......bbbbbb..',
    '......bbbbbb..',
    '.ssss.........',
    '.ssss.........',
    '.sssssssss....',
    '..............',
    '..............',
  ],
  visibleBox: { width: 1, height: 1 },
  field: [
    ...[5, 6, 8].map((x) => ({ code: 'wood', stage: 1, x, y: 7 })),
    { code: 'woodgenerator', stage: 0, x: 3, y: 7 },
    { code: 'sapphire', stage: 3, x: 9, y: 2 },
    { code: 'stone', stage: 4, x: 3, y: 10 },
    { code: 'wheat', stage: 3, x: 9, y: 11 },
  ],
};

/** Where units stand, for whoever tries the board from outside. */
function tellUnits({ map }: Merge): void {
  // Units with a head are passed over. The rest are written anew each time as key, x and y, so a
  // unit at 5, 7 ends in 5 7 and a comma parts it from the next.
  const units = map.listAvailableUnits(({ head }) => !head);
  document.body.dataset.units = units.map((unit) => `${unit.getKey()} ${unit.x} ${unit.y}`).join(', ');
}

/** A level that keeps nothing. The families of that episode live there. */
export function demonstrate(content: LevelContent, episode: number | string = 0): Level {
  const name = `demo_${episode}`;
  // The made-up episode borrows the bundle of episode 0, entered here under the id of its own
  // name.
  bundles[Episode.BundleId(name)] = bundles[Episode.BundleId(0)]!;
  const level = new Episode(name).getLevel(0)!;
  level.content = content;
  return level;
}

/** A running game on a small board that fills the stage. */
export async function openBoard(stage: Node, level: LevelContent, episode?: number | string): Promise<Merge> {
  // Nothing is built until the bundles are there, so callers must await the game before they touch
  // its map.
  await loadBundles(['game', 'tiles', 'particle']);
  installBoardViews();
  installInfoPanel();
  const game = Merge.open(demonstrate(level, episode));
  const view = Map2dView.create(game.map);
  const scroll = ScrollView.create(view, { scrollBarEnabled: false, zoom: true });
  // View and scroll need each other: the scroll is made around the view, and only then can the
  // view be told of it.
  view.setScroll(scroll);
  scroll.setContentSize(stage.getContentSize());
  scroll.setPosition(stage.width / 2, stage.height / 2);
  stage.addChild(scroll);
  scroll.scrollToPoint({ x: 0, y: 0 });
  stage.addCleaner(() => game.stop());
  return game;
}

/** A small board to play on; above it a unit as windows show it. */
export const section: GallerySection = {
  name: 'island',
  async build(stage: Node) {
    const game = await openBoard(stage, content);
    // The wheat in content.field stands at 9, 11. Were it moved, the optional call would quietly
    // give no prize.
    game.map.getUnit(9, 11)?.setPrizes([{ code: 'coins', stage: 1 }]);

    const shown = UnitOnCell.create({ code: 'woodchest', stage: 1 }, { shining: true });
    shown.setPosition(150, stage.height - 150);
    stage.addChild(shown).pulsate();

    tellUnits(game);
    // The units are listed one scheduled step after the event and not within it, so the data shows
    // the board once the handlers of the change are done.
    game.map.on('changeDragging', () => stage.scheduleOnce(() => tellUnits(game)), stage);
  },
};

/** Every way in which land ends: wide and narrow, with bays, ponds, islets and tongues, low and raised. */
export const coasts: GallerySection = {
  name: 'coasts',
  async build(stage: Node) {
    const map = [
      '0000000000000000000000',
      '0000000000000000000000',
      '0001111000110011110000',
      '0011111110111111111000',
      '0111101110011111011000',
      '0111111111111111111100',
      '0011111111100111111100',
      '0001122221110011222100',
      '0011122221111012222000',
      '0111222222111012222000',
      '0111112222111111111000',
      '0000111111111111001000',
      '0011001122111110011000',
      '0111001222211000011100',
      '0110011022111001001000',
      '0110111111110011100000',
      '0000011111100001000000',
      '0010000111001100000000',
      '0000110010011110010000',
      '0000110000001100000000',
      '0000000000000000000000',
      '0000000000000000000000',
    ];
    // Three bands by row: 0 to 5, 6 to 11 and from 12 on. The strings are 22 letters long like the
    // rows of the map; a shorter one would leave columns without a ground.
    const terrains = map.map((_, y) =>
      y > 11 ? 'ssssssssssssggggpppppp' : y > 5 ? 'gggggsssssggggbbbbbbbb' : 'iiiiiiiiggggggpppppppp',
    );
    // The pattern has no groups, so the second argument of the callback is the column. Where the
    // map has 0 the letter becomes a dot: row 2 comes out as ...iiii...gg..pppp....
    await openBoard(stage, {
      map,
      terrains: terrains.map((row, y) =>
        row.replace(/./g, (letter, x) => (map[y]![x] === '0' ? '.' : letter)),
      ),
      visibleBox: { width: 1, height: 1 },
      field: [],
    });
  },
};

/** The whole main island as its author drew it, without fog and units. */
export const wholeIsland: GallerySection = {
  name: 'whole-island',
  async build(stage: Node) {
    const level = new Episode(0).getLevel(0)!;
    // The level answers through a callback, and its content is read just after, so the promise has
    // to be awaited first.
    await new Promise((answer) => level.load(answer, true));
    // The spread makes a new object, so emptying field and regions leaves the loaded level's
    // content as it is.
    await openBoard(stage, { ...level.content, field: [], regions: {} });
  },
};

/** Until the section is left, the player is on another board's page. */
export async function goAbroad(stage: Node, page: PageId): Promise<void> {
  const { travelBook, skins } = mirvane;
  const home = travelBook.getCurrentPage();
  await loadBundles((await fetchBoard(page)).bundles);
  travelBook.setCurrentPage(new ExpeditionPage(PAGES.find(({ id }) => id === page)!));
  skins.update();
  // Registered ahead of the early returns below, so the old page comes back on boards without a
  // sky as well.
  stage.addCleaner(() => {
    travelBook.setCurrentPage(home);
    skins.update();
  });
  const sky = skins.getSlot('sceneBg');
  if (!sky?.background) return;
  const picture = stage.addChild(new Sprite(sky.background));
  picture.setPosition(stage.width / 2, stage.height / 2);
  // The larger ratio covers the stage: a picture of 1000 × 500 on a stage of 800 × 1000 has 0.8
  // and 2, and with 2 it overhangs at the sides. The smaller would leave bars.
  picture.setScale(Math.max(stage.width / picture.width, stage.height / picture.height));
  if (!sky.animation) return;
  const clouds = new Spine(sky.animation);
  if (sky.skin) clouds.setSkin(sky.skin);
  clouds.setAnimation(0, 'animation', true);
  // The clouds are a child of the picture, so they are centred in its own measures and share its
  // scale.
  picture.addChild(clouds).setPosition(picture.width / 2, picture.height / 2);
}

/** Another board with all that stands there, open or as it lies there on arrival. */
const abroad = (page: PageId, isClosed = false): GallerySection => ({
  name: `${isClosed ? 'fog' : 'land'}-${page}`,
  async build(stage: Node) {
    await goAbroad(stage, page);
    const { episode, level: number } = PAGES.find(({ id }) => id === page)!;
    const level = new Episode(episode).getLevel(number)!;
    await new Promise((answer) => level.load(answer, true));
    // An open board loses its regions. For a closed one the spread of false adds nothing, and the
    // level keeps its own.
    await openBoard(stage, { ...level.content, ...(!isClosed && { regions: {} }) });
  },
});

/** Where ornaments stand among the grounds: the largest behind, others in the open and at the sides. */
const gardens: Record<string, readonly (readonly [code: string, x: number, y: number])[]> = {
  rapunzel: [
    ['rptower', 2, 0],
    ['rpislet', 0, 7],
    ['rpsheep', 3, 13],
    ['rprosearch', 6, 2],
    ['rplamp', 7, 6],
    ['rpfountain', 8, 5],
    ['rppeacock', 7, 8],
    ['rpcypress', 7, 1],
    ['rpspiral', 10, 6],
    ['rpbench', 4, 10],
    ['rplavender', 4, 7],
    ['rpdaisies', 7, 12],
  ],
  xmas: [
    ['xmlighthouse', 3, 1],
    ['xmicefloes', 0, 7],
    ['xmfirs', 6, 2],
    ['xmlamp', 7, 6],
    ['xmsignpost', 8, 5],
    ['xmtallfir', 7, 1],
    ['xmbirches', 10, 6],
    ['xmrocks', 4, 10],
    ['xmbench', 4, 7],
    ['xmtracks', 7, 12],
    ['xmfishing', 3, 13],
  ],
  halloween: [
    ['hlclocktower', 3, 1],
    ['hlferry', 0, 7],
    ['hltwintrees', 6, 2],
    ['hllamp', 7, 6],
    ['hlsignpost', 8, 5],
    ['hlfirs', 7, 1],
    ['hlbentree', 10, 6],
    ['hlglowcaps', 4, 10],
    ['hlburrow', 4, 7],
    ['hlleaves', 7, 12],
    ['hllilies', 3, 13],
  ],
  undersea: [
    ['usgalleon', 2, 1],
    ['uskelp', 6, 2],
    ['uscolumns', 7, 1],
    ['usstatue', 10, 6],
    ['ustable', 7, 6],
    ['usfan', 8, 5],
    ['usvent', 7, 8],
    ['usclam', 4, 10],
    ['usgrass', 4, 7],
    ['usanemones', 7, 12],
    ['usarch', 9, 3],
    ['usribs', 2, 11],
    ['usshells', 6, 11],
    ['usdune', 3, 5],
    ['usjelly', 0, 7],
    ['usschool', 3, 13],
  ],
  undersea2: [
    ['ussmoker', 2, 1],
    ['usworms', 6, 2],
    ['uslamps', 7, 1],
    ['uscrystals', 10, 6],
    ['usspires', 7, 6],
    ['usskull', 8, 5],
    ['ustrident', 7, 8],
    ['usanchorage', 4, 10],
    ['usglowgrass', 4, 7],
    ['usurchins', 7, 12],
    ['usangler', 0, 7],
    ['usdeepjelly', 3, 13],
  ],
};

/** Coasts and heights of a board's grounds, some of those who live there, and a block of fog. */
const grounds = (page: PageId, units: readonly string[]): GallerySection => ({
  name: `grounds-${page}`,
  async build(stage: Node) {
    await goAbroad(stage, page);
    const land = content.map.flatMap((row, y) => [...row].map((height, x) => ({ height, x, y })));
    // Only cells of height 1 with odd x and y qualify, so no two units stand side by side. The map
    // offers 27 of them, beginning with 3, 1 and 5, 1; the lists below have 18 units at most.
    const places = land.filter(({ height, x, y }) => height === '1' && x % 2 === 1 && y % 2 === 1);
    const field = units.flatMap((key, index) => {
      // The key rprapunzel_6 gives the code rprapunzel and stage 6, turned into a number below; a
      // key without an underscore gets stage 0.
      const [code = '', stage = 0] = key.split('_');
      const { x, y } = places[index] ?? {};
      // A key beyond the last place is dropped without a word, which flatMap does with an empty
      // list.
      return x === undefined ? [] : [{ code, stage: Number(stage), x, y }];
    });
    // Heights aren't asked, so the block covers cells of height 0 as well: x 9 to 13 and y 7 to
    // 13, 35 cells, with the head at 10, 9 among them. The sixteenth and seventeenth unit of a
    // list, at 9, 7 and 11, 7, stand within it.
    const positions = land.filter(({ x, y }) => x > 8 && y > 6).map(({ x, y }) => ({ x, y }));
    // A board without an entry in gardens, such as rapunzel2, gets no ornaments.
    await openBoard(stage, {
      ...content,
      field,
      regions: { fog3: { positions, head: { x: 10, y: 9 } } },
      decorators: gardens[page]?.map(([code, x, y]) => ({ code, x, y })) ?? [],
    });
  },
});

/**
 * These calls merely make the sections; loading starts with build. The flag true picks the closed
 * form, whose name begins with fog instead of land.
 */
export const abroadSections: GallerySection[] = [
  abroad('dragonia'),
  abroad('dragonia', true),
  abroad('rapunzel'),
  abroad('rapunzel2'),
  abroad('undersea'),
  abroad('undersea', true),
  abroad('xmas'),
  abroad('xmas', true),
  abroad('halloween'),
  abroad('undersea2'),
  abroad('undersea2', true),
  grounds('rapunzel', [
    ...['rprapunzel_6', 'rpprince_0', 'rpdoll_3', 'rpdollsource_1', 'rpdress_3', 'rpcandle_3', 'rpanimals_3'],
    ...['rpcomb_3', 'rpjewelrysource_0', 'rpchameleon_3', 'rpperfume_3', 'rpfreechest_0'],
    ...['rpanimals_1', 'rpdoll_1', 'rpjewelry_2', 'rpshop_0', 'rpdresssource_1', 'rpdress_1'],
  ]),
  grounds('xmas', [
    ...['xmsanta_3', 'xmbread_7', 'xmcastle_7', 'xmigloo_7', 'xmcandy_5', 'xmsnowman_5', 'xmdeer_6'],
    ...['xmsled_4', 'ruins_0', 'worker_4', 'xmhunter_11', 'xmelf_10', 'xmcandysource_2'],
    ...['xmgiftbear_5', 'xmgnome_0', 'xmtoychest_2', 'xmgrowing_3', 'xmlamberjack_0'],
  ]),
  grounds('halloween', [
    ...['hlfranky_1', 'hlgrave_3', 'hlcaldron_5', 'hlghost_4', 'hlbat_5', 'hlgravesource_2', 'hlwitch_4'],
    ...['hlscarecrow_9', 'hlghostsource_1', 'hlbatsource_2', 'hlgravechest_0', 'hlshopchest_2'],
    ...['hlgrowing_2', 'hlmagicplant_5', 'hlcaldronsource_1', 'hlshop_0', 'hlskeleton_7', 'hlpack_0'],
  ]),
  grounds('rapunzel2', [
    ...['rprapuncust_1', 'rpcentaur_0', 'rpspider_3', 'rpmushroom_3', 'rpbat_3', 'rptelescope_1'],
    ...['rpcampaign_4', 'rpmushroomsource_1', 'rpbatsource_1', 'rpspidersource_1'],
    ...['rpmushroom_2', 'rpspider_1', 'rpcampaign_6', 'rpprincehero_6', 'rprapuncust_0', 'rpbat_0'],
  ]),
  grounds('undersea', [
    ...[
      'sealisa_1',
      'seacrab_3',
      'seafishessource_2',
      'seaoctopus_5',
      'seahorse_7',
      'seashark_3',
      'seacrabchest_1',
    ],
    ...[
      'seafishes_3',
      'sealumberjack_3',
      'seaanchor_4',
      'seamagicplant_6',
      'seacrabsource_1',
      'seahorsesource_2',
    ],
    ...['seafreechest_1', 'seagrowing_3', 'seacrab_1', 'seashop_0', 'searudolf_0'],
  ]),
  grounds('undersea2', [
    ...[
      'sea2capitannemo_12',
      'sealochness_4',
      'seaturtle_6',
      'seashrimps_6',
      'seastrawberry_3',
      'seasnail_7',
    ],
    ...[
      'seashark_3',
      'seaoctopus_3',
      'sealochnesssource_1',
      'seaturtlesource_1',
      'seashrimpssource_2',
      'seasnail_12',
    ],
    ...['seaturtle_2', 'seacrab_3', 'seasharkchest_1', 'seasnailhouse_0', 'sea2lisa_1', 'seasack_1'],
  ]),
];

/** Room for the moments that players come for: merging three or five, and opening chests of all kinds. */
export const moments: GallerySection = {
  name: 'moments',
  async build(stage: Node) {
    // Makes one unit for each x in the list; the stage here is a number and hides the node of the
    // same name.
    const row = (code: string, stage: number, xs: readonly number[], y: number) =>
      xs.map((x) => ({ code, stage, x, y }));
    // Land spans x 3 to 10 and y 3 to 10, and new units have to stay within. The wood stands at 4,
    // 5 and 8 and the coins at 4 to 7 and 9, so in both rows one unit is still apart and a single
    // move brings it to the others.
    const game = await openBoard(stage, {
      map: Array.from({ length: 14 }, (_, y) => (y > 2 && y < 11 ? '00011111111000' : '0'.repeat(14))),
      visibleBox: { width: 1, height: 1 },
      field: [
        ...row('wood', 3, [4, 5, 8], 4),
        ...row('coins', 2, [4, 5, 6, 7, 9], 6),
        ...row('woodchest', 0, [4], 8),
        ...row('stonechest', 1, [6], 8),
        ...row('treasure', 2, [8], 8),
        ...row('snowchest', 2, [4], 10),
        ...row('sacks', 1, [6], 10),
        ...row('seasonchest', 2, [8], 10),
      ],
    });
    tellUnits(game);
  },
};
