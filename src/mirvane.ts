import type { Config } from './boot/config/Config.ts';
import type { EventLoggerDoor, ShareDoor, SpeedUpOptions } from './boot/doors.ts';
import type { Environment } from './boot/Environment.ts';
import type { Flags } from './boot/platform/Flags.ts';
import type { GameModes } from './boot/platform/GameModes.ts';
import type { Platform } from './boot/platform/Platform.ts';
import type { BundleLoader } from './boot/resources/BundleLoader.ts';
import type { LateBundles } from './boot/resources/LateBundles.ts';
import type { Channel } from './channels/Channel.ts';
import type { EventEmitter } from './engine/EventEmitter.ts';
import type { Node } from './engine/Node.ts';
import type { SkinManager } from './expeditions/SkinManager.ts';
import type { TravelBook } from './expeditions/travelBook/TravelBook.ts';
import type { TravelBookHint } from './expeditions/travelBook/TravelBookHint.ts';
import type { ClanMessages } from './features/clans/ClanMessages.ts';
import type { Clans } from './features/clans/Clans.ts';
import type { UserClan } from './features/clans/UserClan.ts';
import type { Aims } from './features/hud/Aims.ts';
import type { Forces } from './features/hud/forces/Forces.ts';
import type { MenuBar } from './features/hud/menuBar/MenuBar.ts';
import type { Promotion } from './features/hud/Promotion.ts';
import type { SideBar } from './features/hud/sideBar/SideBar.ts';
import type { Table } from './features/hud/tables/Table.ts';
import type { Toolbar } from './features/hud/toolbar/Toolbar.ts';
import type { TreasureBag } from './features/hud/treasureBag/TreasureBag.ts';
import type { CompetitionPlayers } from './features/missions/competition/CompetitionPlayers.ts';
import type { CompetitionStatistics } from './features/missions/competition/CompetitionStatistics.ts';
import type { DailyTasks } from './features/missions/dailyTasks/DailyTasks.ts';
import type { MissionManager } from './features/missions/MissionManager.ts';
import type { Missions } from './features/missions/Missions.ts';
import type { OfferManager } from './features/missions/offers/OfferManager.ts';
import type { AdsLimits } from './features/monetisation/ads/AdsLimits.ts';
import type { RewardedAdsManager } from './features/monetisation/ads/RewardedAdsManager.ts';
import type { Payments } from './features/monetisation/payments/Payments.ts';
import type { PaymentsHistory } from './features/monetisation/payments/PaymentsHistory.ts';
import type { GrowthFund } from './features/shop/fund/GrowthFund.ts';
import type { Product, RestoreLogic } from './features/shop/Product.ts';
import type { ProductTable, RestoreLogicName } from './features/shop/ProductRecord.ts';
import type { PackManager } from './features/shop/packs/PackManager.ts';
import type { Subscription } from './features/shop/subscription/Subscription.ts';
import type { UnitsShop } from './features/shop/units/UnitsShop.ts';
import type { Chat } from './features/social/chat/Chat.ts';
import type { FriendSorter } from './features/social/FriendSorter.ts';
import type { FriendsCache } from './features/social/FriendsCache.ts';
import type { Friendship } from './features/social/friendship.ts';
import type { LocalPushes } from './features/social/pushes/LocalPushes.ts';
import type { RestoreProgress } from './features/social/RestoreProgress.ts';
import type { FriendRequests } from './features/social/requests/FriendRequests.ts';
import type { LoginOptions, Social } from './features/social/Social.ts';
import type { Synchronizer } from './features/sync/Synchronizer.ts';
import type { Audio } from './framework/core/Audio.ts';
import type { ABTest } from './framework/core/analytics/ABTest.ts';
import type { Adjust } from './framework/core/analytics/Adjust.ts';
import type { FbPixel } from './framework/core/analytics/FbPixel.ts';
import type { Firebase } from './framework/core/analytics/firebase.ts';
import type { Information } from './framework/core/analytics/Information.ts';
import type { NativeFbEventsLogger } from './framework/core/analytics/NativeFbEventsLogger.ts';
import type { PlaySession } from './framework/core/analytics/PlaySession.ts';
import type { EventManager } from './framework/core/calendar/EventManager.ts';
import type { Metha } from './framework/core/Metha.ts';
import type { LevelDoors, MainObjects, MainSceneClass } from './framework/core/mainObject.ts';
import type { RestClient } from './framework/core/RestClient.ts';
import type { ConsoleStream } from './framework/core/reports/ConsoleStream.ts';
import type { Scenes } from './framework/core/Scenes.ts';
import type { Settings } from './framework/core/Settings.ts';
import type { RecordStore } from './framework/core/storage/DataLoader.ts';
import type { VersionChecker } from './framework/core/VersionChecker.ts';
import type { WebViewData } from './framework/core/WebViewData.ts';
import type { PersonsLibrary } from './framework/ui/persons/PersonsLibrary.ts';
import type { Timeouts } from './framework/ui/time/Timeouts.ts';
import type { Notification } from './framework/ui/views/Notification.ts';
import type { TooltipManager } from './framework/ui/views/TooltipManager.ts';
import type { WideMode } from './framework/ui/WideMode.ts';
import type { KeyboardController } from './framework/ui/windows/KeyboardController.ts';
import type { Windows } from './framework/ui/windows/Windows.ts';
import type { LevelFeature, LevelFeatureName } from './levelgames/bars/levelIcons.ts';
import type { Boosters } from './levelgames/boosters/Boosters.ts';
import type { Cup } from './levelgames/cups/Cup.ts';
import type { Exclamation } from './levelgames/messages/Exclamation.ts';
import type { GameMessage } from './levelgames/messages/GameMessage.ts';
import type { FlyingAd } from './levelgames/offers/FlyingAd.ts';
import type { PiggyBank } from './levelgames/offers/PiggyBank.ts';
import type { Rumble } from './levelgames/rounds/Rumble.ts';
import type { MiniGame } from './levelgames/way/MiniGame.ts';
import type { PlayButton } from './levelgames/way/PlayButton.ts';
import type { Episodes } from './levels/Episodes.ts';
import type { Placements } from './levels/placements/Placements.ts';
import type { ServerFlags } from './levels/ServerFlags.ts';
import type { User } from './levels/User.ts';
import type { GameEvents } from './map2d/gameEvents.ts';
import type { ComponentsFactory } from './merge/components/ComponentsFactory.ts';
import type { MiniGamesDoor } from './merge/components/MiniGame.ts';
import type { Lives } from './merge/energy/Lives.ts';
import type { UnlimitedLives } from './merge/energy/UnlimitedLives.ts';
import type { BoardRewards } from './merge/game/BoardRewards.ts';
import type { UnitsLibrary } from './merge/library/UnitsLibrary.ts';
import type { Pocket } from './merge/pocket/Pocket.ts';
import type { UnitSaver } from './merge/save/UnitSaver.ts';
import type { UserDelete } from './start/UserDelete.ts';
import type { SceneDebugger } from './tools/SceneDebugger.ts';
import type { Families } from './units/families/Families.ts';
import type { UnitReference } from './units/families/StageRecord.ts';
import type { PlayerProgress } from './units/prizes/PlayerProgress.ts';

/** What everybody may hear, wherever it happens. */
interface SharedEvents {
  gamePause: [];
  gameResume: [];
  /** Also when the phone is turned. */
  changeSceneSize: [];
  /** The player does something, which is told now and then. */
  notifyActive: [];
  openInfoView: [bringBack: () => void];
  closeInfoView: [];
  /** The player has got such a unit for the first time. */
  unitAvailable: [unit: UnitReference];
  unitStatusChanged: [];
  gameCount: [type: keyof GameEvents, data: GameEvents[keyof GameEvents]];
  gameEvent: [type: keyof GameEvents, data: GameEvents[keyof GameEvents]];
}

/**
 * The long-lived services of the game. Start-up creates them in the order of `services.ts`;
 * code reads a service when it needs it, never while a module loads.
 */
export interface Mirvane {
  /** The host page's configuration, completed before anything else happens. */
  config: Config;
  /** What it brings of its own: a network, a store, adverts. Known before any service is made. */
  channel: Channel;
  bundleLoader: BundleLoader;
  lateBundles: LateBundles;
  eventBus: EventEmitter<SharedEvents>;
  /** The channel through which the game runs. */
  platform: Platform;
  flags: Flags;
  gameModes: GameModes;
  social: Social;
  dataLoader: RecordStore;
  settings: Settings;
  skins: SkinManager;
  /** Timers in game time. */
  timeouts: Timeouts;
  audio: Audio;
  wideMode: WideMode;
  /** Lets one flow of the interface run at a time. */
  meta: Metha;
  environment: Environment;
  /** Gives scheduled features their turn. */
  placements: Placements;
  windows: Windows;
  episodes: Episodes;
  scenes: Scenes;
  /** By the names of their classes; the game's type decides which one is opened. Levels are played in `GameScene`. */
  mainScenes: Partial<Record<string, MainSceneClass>> & { GameScene: MainSceneClass };

  /** Start-up has finished. */
  allInitialized: boolean;
  /** Calls back at once when start-up has finished, else at its end. */
  whenAllInitialized(callback: () => void): void;
  loaderScene: { whenLoaded(callback: () => void): void };
  notification: Notification;
  tooltipManager: TooltipManager;
  /** The hints that lead a new player by the hand. */
  forces: Forces;
  user: User;
  personsLibrary: typeof PersonsLibrary;
  eventLogger?: EventLoggerDoor;
  /** Where the channel has a server. */
  synchronizer?: Synchronizer;
  /** The player's conversation with the help desk. */
  chat?: Chat;
  restClient: RestClient;
  /** Offered each error of the graphics card first; answers whether it has dealt with it. */
  webglErrorHandler?(message: string): boolean;
  /** Writes a line to the server's log. */
  serverLog?(text: string): void;
  info: Information;
  /** Halves of the players that are shown different things. */
  abTest: ABTest;
  serverFlags: ServerFlags;
  /** Copies the console to the server, for those who help players. */
  consoleStream?: ConsoleStream;
  userDelete: UserDelete;
  versionChecker: VersionChecker;
  /** Tells advertisers what their players pay. */
  adjust?: Adjust;
  firebase?: Firebase;
  fbPixel?: FbPixel;
  nativeFbEventsLogger?: NativeFbEventsLogger;
  /** What the app around the game has told; only Apple's have it. */
  webViewData?: WebViewData;
  restoreProgress?: RestoreProgress;
  sideBar: SideBar;
  unlimitedLives: UnlimitedLives;
  /** The energy of each slot, and that of the board that is played. */
  livesBySlots: Readonly<Record<string, Lives>>;
  lives: Lives;
  rewardedAdsManager: RewardedAdsManager;
  /** Asks before time is bought. */
  openConfirmSpeedUpWindow(options: SpeedUpOptions): unknown;
  /** What is around the levels; this game has nothing there. */
  mainObjects?: MainObjects;
  levelDoors?: LevelDoors;
  bonusWorlds?: { getConfigByEpisode(episodeNo: number | string): object | undefined };
  /** Other games of the maker. */
  promotion?: Promotion;
  /** Asks first, where an app can close itself; elsewhere nothing happens. */
  askToLeaveApp?(): void;
  payments: Payments;
  paymentsHistory: PaymentsHistory;
  keyboardController?: KeyboardController;
  /** Only in debug mode. */
  sceneDebugger?: SceneDebugger;
  /** Games that developers have kept. */
  snapshots?: { importData(data: unknown): void };
  share?: ShareDoor;
  /** The view that offers to sign in or to invite friends. */
  createLoginOrInvite?(): Node | undefined;
  /** Every kind of mission. */
  missions: Missions;
  missionManager: MissionManager;
  /** Real players, whose names simulated ones bear. */
  competitionPlayers: CompetitionPlayers;
  /** How fast the player solves levels. */
  competitionStatistics: CompetitionStatistics;
  /** How often adverts pay. */
  adsLimits: AdsLimits;
  /** This, and all that concerns friends, exists only on channels with accounts. */
  friends?: FriendsCache;
  invitalbleFriends?: FriendsCache;
  friendSorter?: FriendSorter;
  friendRequests?: FriendRequests;
  /** Lets the player choose among his friends. */
  selectFriends?: Friendship['selectFriends'];
  /** Sells warriors in games with battles. */
  troopCards?: { buy(product: Product, onDone: () => void): void };
  localPushes: LocalPushes;
  /** The player's own clan. Only some channels have any. */
  userClan?: UserClan;
  clans?: Clans;
  clanMessages?: ClanMessages;
  /** The window that asks the player to sign in. */
  openSignInWindow?(onSuccess: () => void, onFailure: () => void, options: LoginOptions): void;
  shopCurrency: { adopt(code: string): void };
  /** Sells packs to beginners. */
  packManager: PackManager;
  subscription: Subscription;
  /** Only around levels. */
  flyingAd?: FlyingAd;
  playButton?: PlayButton;
  piggyBank?: PiggyBank;
  boosters?: Boosters;
  exclamation?: Exclamation;
  gameMessage?: GameMessage;
  /** Only some games have it. */
  growthFund?: GrowthFund;
  dailyCup?: Cup;
  weeklyCup?: Cup;
  clanCup?: Cup;
  /** The members of the player's clan among themselves. */
  clanCupInner?: Cup;
  /** What the player last saw of leagues, of the best of all cups, and of the cups. Only where there are some. */
  leagueLeadersTable?: Table;
  cupsLeadersTable?: Table;
  cupsTopTable?: Table;
  /** Small games that units offer. Only where there are such units. */
  miniGames?: MiniGamesDoor;
  /** What is beside the levels of other games. */
  levelFeatures?: Partial<Record<LevelFeatureName, LevelFeature>>;
  travelBookHint: TravelBookHint;
  periodicBonus?: MiniGame;
  travelBook: TravelBook;
  menuBar: MenuBar;
  toolbar: Toolbar;
  dailyTasks: DailyTasks;
  offerManager: OfferManager;
  /** What is sold for gold, coins or adverts. */
  virtualProducts: ProductTable;
  /** Who says what a purchase brings that comes late. */
  restoreLogics: Partial<Record<RestoreLogicName, RestoreLogic>>;
  eventManager: EventManager;
  /** Every kind of unit; filled by its `initialize`. */
  families: Families;
  componentsFactory: typeof ComponentsFactory;
  playSession: PlaySession;
  /** The duels that the player is in, in games of the knockout regime. */
  knockout?: Rumble;
  /** Where rewards fly to. */
  aims: Aims;
  treasureBag: TreasureBag;
  /** What keeps the units of boards, and the units that found no cell there: one of each for every slot. */
  unitSavers: Readonly<Record<string, UnitSaver>>;
  pockets: Readonly<Record<string, Pocket>>;
  boardRewards: BoardRewards;
  /** What sells units. */
  unitsShop: UnitsShop;
  /** The player's collection. */
  unitsLibrary: UnitsLibrary;
  /** How far the player has come, for whoever draws his prizes. */
  progress: PlayerProgress;
}

export const mirvane = {} as Mirvane;
