/**
 * What follows the channel's prefix in the key of every record. Stored games depend on each letter, misspellings
 * included.
 */
export const STORAGE_SUFFIXES = {
  ID: '',
  CLIENT_SESSION: '_client_session',
  CHECKSUM: '_checksum',
  SETTINGS: '_settings',
  DAILY_CHEST: '_periodicBonus',
  FRIENDS: '_friends',
  INVITABLE_FRIENDS: '_invitable_friends',
  LEVEL_HINTS: '_level_hints',
  PRODUCT_VIDEO_PROGRESS: '_v_p_',
  GAME_SAVE_FIFO: '_game_save_fifo',
  PAYMENTS_HISTORY: '_my_payments',
  SERVER_VERSION: '_server_version',
  SESSION_SAVE_KEY: '_session',
  FAKE_FACEBOOK_LOGGING_TIME: '_fake_facebook_logging_time',
  PROMOTION: '_promotion',
  LIVES: '_lives',
  BOOSTERS: '_boosters_counter',
  XSOLLA_ACCESS_TOKEN: '_xsolla_access_token',
  VIP_LEVEL: 'vip_level',
  SERVER_FLAGS: '_server_flags',
  BUY_MOVES_WINDOW: '_buy_moves_window',
  FORCES: '_forces',
  UNLIMITED_LIVES: '_temp_goods',
  SORTER: '_sorter',
  FRIEND_REQUESTS: '_friend_requests',
  FAKE_REQUESTS: '_fake_request_time',
  ASKED_LIVES: '_asked_lives',
  ASKED_STARS: '_asked_stars',
  PACK: '_pack',
  DAILY_TASKS: '_daily_tasks',
  BATTLE_PASS_POINTS_SPAWN: '_battlepass_points_spawn',
  LOCAL_PUSHES: '_local_pushes',
  PLAY_SESSION: '_play_session',
  SPECIAL_LIVES_OFFER_LAST_TIME: '_special_energy_offer_last_time',
  SPECIAL_OFFER_LAST_TIME: '_special_offer_last_time',
  MONSTER_PLANNER: '_monster_planner',
  GROWINGS_PLANNER: '_growings_planner',
  LAST_VIEWED_FRIEND_REQUEST: '_last_viewed_friend_request',
  MISSIONS: '_missions',
  COMPETITION: '_competition',
  COMPETITION_PLAYERS: '_competition_players',
  COMPETITION_STATISTICS: '_competition_statistics',
  PLACEMENTS: '_placements',
  PIGGY_BANK: '_piggy_bank',
  SUBSCRIPTION: '_subscription',
  GROWTHFUND: '_growthfund',
  SHORTCUT_CREATED: '_instant_shortcut_created',
  FOLLOW_PAGE_SHOWED: '_follow_page_showed',
  PAYMENTS: '_payments',
  CUP: '_cup',
  CUP_RULES: 'cup_rules',
  CUPS_PAID: '_paid_cups',
  INFORMATION: '_info',
  SYNC: '_sync',
  DRAUGIEM_AUTH_DATA: '_draugiem_auth_data',
  DAILY_LEVEL: '_daily_level',
  RATED: '_rated',
  APPLE_SOCIAL: '_apple_social',
  MS_SOCIAL: '_ms_social',
  SCROLL: '_scroll',
  MAP2D: '_map2d',
  QUESTS: '_quests',
  QUESTS_LOCAL: '_quests_local',
  UNIT_SAVER_KICKOUTS: '_unit_saver_kickouts',
  UNITS_LIBRARY: '_units_library',
  UNITS_SHOP: '_units_shop',
  WORKERS: '_workers',
  HARVESTED: '_harvested',
  FOGS: '_fogs',
  POCKET: '_pocket',
  CHAT: '_chat',
  CONSOLE_STREAM_START_TIME: '_console_stream_start_time',
  RESET_REPORT: '_reset_report',
  ADS_LIMITS_DATA: '_ads_limits_data',
  ENERGY_PRODUCTS: '_energy_products',
  GAME_DATA: '_game_data',
  ABTEST: '_abtest',
  BARREL_PLANNER: '_barrel_planner',
  PIXELS_PLANNER: '_pixels_planner',
  SPECIALOFFERS_PLANNER: '_specialoffers_planner',
  BUBBLES: '_bubbles',
  TRAVEL_BOOK_EVENTS: '_travel_book_events_',
  TRAVEL_BOOK_ATTENTION: '_travel_book_attention_',
  EXPEDITION_PUSH_PLANNING_TIME: '_expedition_push_planning_time',
  UNKNOWN_UNIT_TEST: '_unknown_unit_test',
  USER_CLAN: '_user_clan',
  AD_WATCH_COUNTER: '_adviews',
  TRAVEL_BOOK_HINT_TIME: '_travel_book_hint_time',
  USER_DELETE: '_user_delete',
  OFFER_PURCHASE_TIME: '_offer_purchase_time_',
  VK_GIFT: '_vk_gift',

  // Kept free: older versions wrote them.
  CONTENT_OF_PRODUCT: '_offer_of_product_',
  HISTORY: '_history',
  USERS_SYNCS: '_users_syncs',
  BONUS_GAME_CHEST: '_bonus_game_chest',
  TUTORIAL: '_tutorial',
  PAYMENTS_HISTORY_5_PRICE: '_my_payments_5_price',
  SALE_MANAGER: '_sale_manager',
  SALE: '_sale',
  LOCALIZATION_MANAGER: '_localization_manager',
  STAR_CHEST: '_star_chest',
  BONUS_EPISODES_PROGRESS: '_bonus_episodes_progress',
  FREE_BOMB_MOVES: '_free_bomb_moves',
  WIN_STREAK: '_win_seria',
  TOURNAMENT_COMPETITORS: '_tournament_competitors',
  TOURNAMENT_PLAYERS: '_tournament_players',
  TOURNAMENT_RECORD: '_tournament_record',
  AD_ICON: '_adicon',
  LEVEL_ATTEMPTS: '_level_attempts',
  INSTANT_BOT_CREATED: '_instant_bot_created',
  HEROES: '_heroes',
  MINI_GAME_RECORD: '_mini_game_record',
  FRIDAY_SALE: '_friday_sale',
  LANTERN: '_lantern',
  FARM: '_voruzezeza_a',
  RORODOV: '_rorodov',
  HOMEFIX: '_home',
  KNOCKOUT: '_knockout',
  SHORTMETA: '_short',
  COOKIE_JAR: '_cookie_jar',
  SIMPLE: '_simple',
  JACKPOT_LAST_APPEAR_TIME: '_jackpot_last_appear_time',
  ADMIN_CHART: '_admin_chart',
  ARMY_LIBRARY: '_armylib',
  SNAPSHOT_TIME_DELTA: '_snapshot_time_delta',
  ARMY: '_army',
  TROOP_CARDS: '_troop_cards',
};

/**
 * Derived from the table, so a new entry there becomes a valid name here, and a name that the
 * table lacks does not compile.
 */
export type RecordName = keyof typeof STORAGE_SUFFIXES;

/**
 * `Object.keys` is typed as plain strings, hence the cast; it holds because the table is a literal
 * with no other keys. The list is taken once at load, and both the throwing getters and the real
 * keys are made from it, so no name can get one without the other.
 */
const NAMES = Object.keys(STORAGE_SUFFIXES) as RecordName[];

/**
 * The whole key of every record; some callers append a board slot, a type or an id. They are there once the storage has
 * started: asking earlier, as while a module loads, is an error.
 */
export const DataLoaderTypes = {} as Readonly<Record<RecordName, string>>;

/**
 * Sets or replaces one key. A plain assignment would not do: the type is read-only, and a property
 * with only a getter throws when a module assigns to it. `configurable` is what lets
 * `completeKeys` put a value in the getter's place, and do so again if it is called with another
 * prefix. `writable` is left out and so defaults to false, which keeps the finished keys from
 * being assigned to at run time as well. Being enumerable, the names can be listed early, but
 * reading all values, as `Object.entries` does, throws until the keys are there.
 */
const define = (name: RecordName, key: PropertyDescriptor) =>
  Object.defineProperty(DataLoaderTypes, name, { ...key, configurable: true, enumerable: true });

// Runs while the module loads, so the guards stand before any importer can read a key. Without
// them an early read would give undefined, and a caller that appends an id would quietly build a
// wrong key: `TRAVEL_BOOK_EVENTS` plus 5 would become 'undefined5'.
for (const name of NAMES)
  define(name, {
    // The error rises at the read itself, so its stack leads to the code that asked too early.
    // `name` is bound afresh on each turn of the loop, so every getter reports its own record.
    get() {
      throw new Error(`The key of ${name} is asked for before the storage has started`);
    },
  });

/** The channel is known, and with it what all its keys begin with. */
export function completeKeys(prefix: string): void {
  // Prefix and suffix are joined with nothing between them: with the prefix 'game_x', `QUESTS`
  // becomes 'game_x_quests', but `VIP_LEVEL`, whose suffix has no leading underscore, becomes
  // 'game_xvip_level'. The object stays the same and only its properties change, so modules that
  // imported it earlier see the keys. `RecordStore.init` must call this before it loads the
  // checksum, as that read already needs a key. A second call changes the keys here, but not
  // strings that callers have copied or extended.
  for (const name of NAMES) define(name, { value: prefix + STORAGE_SUFFIXES[name] });
}
