import type { PackedRealBundle } from '../src/boot/resources/formats.ts';

/**
 * The bundles of the game. A real bundle is loaded and released as a whole; a virtual one has no files of its
 * own: its content is copied into each of the real bundles that carry it.
 *
 * Everybody waits for the first board until "main", "game", "tiles", "particle" and the board's own file are there, so
 * these hold only what is seen at once. `npm run bench -- download` tells what they weigh. Where a picture goes:
 * - Units: nothing to do. Each family is a bundle of its own, "unit_" + code, which comes when the player is near it.
 *   `getUnitImage` shows one anywhere, loaded or not.
 * - On the board, but not at once (an effect, a guest, a sign of a later feature): a real bundle of its own, shown by
 *   a `LateImage`, which fetches it when it comes into sight. What must be there by then goes into the scene's
 *   `findLateBundle`.
 * - Only in windows: a virtual bundle that "windows" carries, which comes right after the first board; a window with
 *   much to show has a real bundle of its own and names it in its `listBundles`.
 * - On another board or in an event: a real bundle that the board's scene or the event's skin lists.
 * - Sounds go where their pictures go. They never hold anything up.
 *
 * Where their content comes from (a module anywhere below these folders is found by itself):
 * - Pictures: a module in `content/drawings/` exports
 *     `export const bundle = 'buttons';`
 *     `export const frames: Record<string, Drawing> = { button_png: …, … };` (in the atlas)
 *     `export const files: Record<string, Drawing> = { background_jpg: …, … };` (files of their own)
 *   A module that draws for many bundles exports `sets: DrawingSet[]` instead, each with those same fields. A set
 *   with `injectTo` declares its virtual bundle on the spot and needs no line here:
 *     `{ bundle: 'decorator_house', injectTo: ['tiles'], frames: { decorator_house: … } }`
 *   Ids are written exactly as the game asks for them.
 * - Sounds: a module in `content/sounds/` exports `bundle` and `sounds: Record<string, Sound>`, or `sets` of both.
 * - JSON data: a module in `content/data/` exports `bundle` and `jsons: Record<string, unknown>`. What the game asks
 *   for before any bundle is loaded goes into `inline` instead, and travels in the manifest.
 * - Boards: a module in `content/boards/` exports the `bundle` of an episode, which it declares on the spot, and its
 *   `boards`.
 * - Texts: `content/texts/en/*.ts`, each with `export const texts: Record<string, string | string[]>`.
 * Another kind of source is a small module in `scripts/content/sources/` that yields assets, listed in `build.ts`.
 *
 * `npm run content` builds everything; it names what is wrong and where.
 */
export interface RealBundle {
  /** How many atlas pages of at most 2048 × 2048 it may fill; one when not given. */
  pages?: number;
  /** Once loaded it stays. */
  storage?: boolean;
  /** Fetched past any cache and never ahead. */
  noCache?: boolean;
  /** Nobody asks for it before the scripts that come late are there, and the start knows nothing of it. */
  late?: boolean;
  /** What the levels module reads of an episode's bundle, whose boards are its data "levels". */
  episode?: Pick<
    PackedRealBundle,
    'episodeNo' | 'levelsAmount' | 'hard' | 'tricky' | 'levelPositions' | 'mapSize'
  >;
}

export interface VirtualBundle {
  /** The real bundles that carry it. */
  injectTo: string[];
}

const late: RealBundle = { late: true };

const journeyPasses = ['dragonia', 'rapunzel', 'rapunzel2', 'undersea', 'undersea2', 'halloween', 'xmas'].map(
  (page) => `expeditionpass_${page}`,
);
/** What all passes show. */
const inPasses: VirtualBundle = { injectTo: ['pass', 'salepass', ...journeyPasses] };

/** What games with levels show while one is played. */
const inLevels: VirtualBundle = { injectTo: ['level_game'] };
const everywhere: VirtualBundle = { injectTo: ['main', 'windows'] };
const inMain: VirtualBundle = { injectTo: ['main'] };
const inWindows: VirtualBundle = { injectTo: ['windows'] };

export const bundles: Record<string, RealBundle | VirtualBundle> = {
  // Always loaded, or needed before the first scene.
  main: {},
  windows: {},
  fireworks: {},
  guides: late,
  particle: {},
  noconnection_window: {},
  loading_scene_images: {},
  rotate_phone: {},
  browser_resources: {},
  /** Shown by the page itself. */
  store_links: {},
  dev_resources: {},
  /** Of the visual editor. */
  wysiwyg: {},

  /** The help desk's scene. */
  chat: {},

  // A mine and its field, for the gallery.
  minesweeper: late,
  mineguidewindow: late,
  person_miner: late,

  // Small games beside levels, for the gallery.
  treasuresearch: late,
  treasuresearchguidewindow: late,
  stickers_collection: late,
  stickerscollectionguidewindow: late,

  // Loaded with the windows that show them.
  social_buttons: {},
  avatars: {},
  request_center: late,
  select_friend_window: late,
  share: {},
  levelupwindow: {},
  questswindow: {},
  startquest: {},
  tile_shop: late,
  starter_pack: late,
  growth_fund: late,
  piggy_bank_window: late,
  piggy_bank_icon: late,
  piggybankruleswindow: late,
  exp_window: late,
  flying_ad: late,
  lottery: {},
  premium_sticker: {},
  vip_window: late,
  travel_book: {},
  rate_window: late,
  season_window: late,
  extend_unlimited_lives_window: late,
  promotion_orchard_en: late,
  periodic_sale: {},
  chesttime: {},
  specialenergyofferwindow: late,
  energylottery: late,
  caravan: {},
  boosttime: {},
  dailytasks: {},
  passbuyticket_window: late,
  passlastchance_window: late,
  pass: late,
  salepass: late,
  // The passes of other boards have theirs beside it, and take part in what they share.
  ...Object.fromEntries(journeyPasses.map((name) => [name, late])),
  landmarkwindow: late,
  landmarkdonor_window: late,
  offer_icons: {},
  lives_offer: {},
  soft_offer: {},
  kraken_offer: {},
  buildpass_offer: {},
  salepass_offer: {},
  dragonia_offer: {},
  undersea_offer: {},
  snailhouse_offer: {},
  halloween_offer: {},
  rapunzel_offer: {},
  xmas_offer: {},
  periodic_pack: {},
  livesfeast_window: late,
  softfeast_window: late,
  krakenfeast_window: late,
  expedition_feast_dragonia: late,
  expedition_feast_undersea: late,
  expedition_feast_halloween: late,
  expedition_feast_xmas: late,
  snail_feast: {},
  livesfeastguidewindow: late,
  softfeastguidewindow: late,
  snailfeastguidewindow: late,
  unitslibrarywindow: {},
  zoom_sounds: {},
  warehousewindow: {},
  invite_icon: {},
  ruinswindow: late,
  ruinswindow_xmas: late,

  // Only channels with a server have clans.
  clan: {},
  clans_icon: {},
  clancupguidewindow: late,

  // Who speaks in a dialogue comes with it.
  person_king: {},
  person_lotteryking: {},
  person_bear: {},
  person_elf: {},
  person_troll: {},
  person_knight: {},
  person_hunter: {},
  person_centaur: {},
  person_gnomes: {},
  person_shark: {},
  person_warlock: {},
  person_camel: {},
  person_capitannemo: {},

  // At the side of the screen, where there are packs for money.
  pack_icons: {},
  free_rubies_icon: {},
  clans_cup_icon: {},

  // Flies over any board, from a certain level on.
  specialoffer: {},

  // The main board. Its units have bundles of their own.
  game: {},
  tiles: { pages: 2 },
  landmarks: {},
  // Of games that light cells in a way of their own.
  ads_map2d: {},

  // The dragons' land, and the music of their second one.
  game_dragonia: {},
  game_dragonia2: {},
  tiles_dragonia: { pages: 2 },

  // The tower, by day and in the evening.
  game_rapunzel: {},
  tiles_rapunzel: { pages: 2 },
  tiles_rapunzel2: { pages: 2 },

  // The haunted village.
  game_halloween: {},
  tiles_halloween: { pages: 2 },

  // The village in the snow.
  game_xmas: {},
  tiles_xmas: { pages: 2 },

  // The bottom of the sea, and the deep; both have the same fog, worker and signs.
  undersea: {},
  game_undersea: {},
  game_undersea2: {},
  tiles_undersea: { pages: 2 },
  tiles_undersea2: { pages: 2 },

  // Games that are played in levels; the gallery has one to practise.
  level_game: late,
  level_way: late,
  level_tasks: late,
  level_toolbar: late,
  minigame: late,
  comicses: late,
  pagination: inLevels,
  world_map: late,
  tactical_extend_window: late,
  daily_cup: late,
  daily_level: late,
  level_icons: late,
  dailycupruleswindow: late,
  levelpassruleswindow: late,
  languageswindow: late,
  wardrobe_window: late,
  wardrobe_hero: late,
  bonus_world_summer: late,
  bonus_world_summer_background: late,
  magic_tournament: late,
  magictournamentguidewindow: late,
  rose_tournament: late,
  rosetournamentguidewindow: late,
  tulpan_tournament: late,
  tulpantournamentguidewindow: late,
  letter_tournament: late,
  lettertournamentguidewindow: late,
  // Their seasons.
  valentines: late,
  easter: late,
  memorial: late,
  halloween: late,
  tournament: inLevels,
  tournament_icon: inLevels,
  game_background: late,
  game_background_hard: late,
  level_start_window: late,
  victorywindow: late,
  lose_window: late,
  prolongation_window: late,
  boosters: inLevels,
  boosters_before: inLevels,
  extra_prizes: inLevels,
  lantern: inLevels,
  exclamations: inLevels,
  gamemessage: inLevels,

  merge: { injectTo: ['game'] },
  mineable: { injectTo: ['game'] },
  buildable: { injectTo: ['game'] },
  fog: { injectTo: ['game'] },
  pixels: { injectTo: ['game'] },
  monster: { injectTo: ['game'] },
  hero_sound: { injectTo: ['game'] },
  ship: { injectTo: ['game'] },
  bank: { injectTo: ['game'] },
  dialogues_minimal: { injectTo: ['game'] },
  unit_stories_data: { injectTo: ['game'] },
  quests: { injectTo: ['game'] },
  quests_data: { injectTo: ['game'] },

  // What takes gifts, makes them and sends things home, on the boards that have it.
  machines: { injectTo: ['game_dragonia', 'undersea', 'game_halloween', 'game_xmas'] },

  // Those who come with wishes.
  guests: { injectTo: ['game_rapunzel', 'game_xmas'] },

  // What surrounds every board.
  controlbuttons: inMain,
  finger: inMain,
  menubar: inMain,
  sidebar: inMain,
  toolbar: inMain,
  treasurebag: inMain,

  passheader: inPasses,
  passprogress: inPasses,
  passtickets: { injectTo: [...inPasses.injectTo, 'passbuyticket_window', 'passlastchance_window'] },

  // Parts of the interface that no scene or window lists.
  attention: everywhere,
  avatar: everywhere,
  big_timer: everywhere,
  buttons: everywhere,
  buttons_main: everywhere,
  checkbox: everywhere,
  digits: everywhere,
  notification: everywhere,
  pixel: everywhere,
  progress_bar: everywhere,
  scrollbar: everywhere,
  tabs: everywhere,
  tooltip: everywhere,
  // Rewards fly over every board, and expeditions have no "game".
  reward_icons: { injectTo: ['main'] },
  big_buttons: inWindows,
  big_digits: inWindows,
  bonusworkerwindow: inWindows,
  ordericon: inWindows,
  orderswindow: inWindows,
  prize: inWindows,
  table: inWindows,
  tablerow_icons: inWindows,
  dialogues: inWindows,
};
