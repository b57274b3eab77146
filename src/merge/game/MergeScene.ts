import { styles } from '../../boot/base/styles.ts';
import { Environment } from '../../boot/Environment.ts';
import { late } from '../../boot/resources/lateScripts.ts';
import { frame, url } from '../../boot/resources/links.ts';
import { easeInOut } from '../../engine/actions/index.ts';
import { director } from '../../engine/Director.ts';
import { type Point, rectContains, rectGetCenter } from '../../engine/geometry.ts';
import type { Pieces } from '../../engine/util/pieces.ts';
import { animateDelta } from '../../framework/ui/animations/AnimateDelta.ts';
import { CellScrollAction } from '../../framework/ui/scroll/CellScrollAction.ts';
import { SCROLL_TO_DURATION } from '../../framework/ui/scroll/ScrollAction.ts';
import { ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { ZoomAction } from '../../framework/ui/scroll/ZoomAction.ts';
import { Spine } from '../../framework/ui/views/Spine.ts';
import type { BackgroundStyles } from '../../framework/ui/windows/FixedWidthScene.ts';
import { Episode } from '../../levels/Episode.ts';
import type { GameOptions } from '../../levels/game/GameBase.ts';
import { GameSceneBase, type GameSceneOptions } from '../../levels/game/GameSceneBase.ts';
import type { Level } from '../../levels/Level.ts';
import type { Map2d } from '../../map2d/Map2d.ts';
import type { Unit } from '../../map2d/Unit.ts';
import { LandView } from '../../map2d/view/land/LandView.ts';
import { type LandShapes, shapeLand } from '../../map2d/view/land/shapes.ts';
import { Map2dView } from '../../map2d/view/Map2dView.ts';
import { mirvane } from '../../mirvane.ts';
import { MergeAdviceView } from '../advice/MergeAdviceView.ts';
import type { Customer } from '../components/Customer.ts';
import { showFeastPoints } from '../energy/showFeastPoints.ts';
import { CenterHintView } from '../hints/CenterHintView.ts';
import { MergeTutorialView } from '../lessons/MergeTutorialView.ts';
import { PIXELS_ZORDER, PixelsPlannerView } from '../pixels/PixelsPlannerView.ts';
import type { PocketBubble } from '../pocket/PocketBubble.ts';
import { PocketBubbleView } from '../pocket/PocketBubbleView.ts';
import { UnitStoryView } from '../stories/UnitStoryView.ts';
import { bindWindows } from '../ui/bindWindows.ts';
import { installBoardViews } from '../ui/installBoardViews.ts';
import { findGuest } from '../ui/levelUpGuest.ts';
import { offers } from '../ui/ViewFactory.ts';
import type { Worker } from '../workers/Worker.ts';
import { WorkerView } from '../workers/WorkerView.ts';
import { BoardZoom, getScreenZoom } from './BoardZoom.ts';
import { Merge } from './Merge.ts';
import { findNearestBundle, listBundlesInSight } from './sight.ts';

const panels = late(() => import('../ui/info/makeNodeVisible.ts'));

/** The board opens a little farther away, and comes nearer. */
const OPENING_ZOOM = 0.8;
const OPENING_SECONDS = 1;
/** How the board moves in on a unit that is new to the player. */
const APPROACH = { seconds: 1, factor: 1.25, most: 1.35 };
/** What every player meets in his first minutes opens at once. The files of all other windows are kept at hand. */
const WINDOWS = [
  'windows',
  'noconnection_window',
  'startquest',
  'levelupwindow',
  'questswindow',
  'unitslibrarywindow',
];
/** What answers taps on the board. */
const TAP_SOUNDS = 'zoom_sounds';
/** The plane with its parcels: nobody waits for it. */
const GUEST = 'specialoffer';
/** What lies behind the board reaches so far beyond the screen, and most of it moves by such a part of it. */
const BACKGROUND_SCALE = 1.25;
const PARALLAX = 0.08;
/** Below everything else of the scene. */
const BOARD_ZORDER = -1;
/** Before the board, behind all that can be pressed. */
const FOREGROUND_ZORDER = -0.5;

/** A board that the player pans and zooms. */
export class MergeScene extends GameSceneBase<Merge> {
  override changeSizeResizeScale = false;
  map!: Map2dView;
  scroll!: ScrollView;
  private boardZoom!: BoardZoom;
  private centerHintView: CenterHintView | undefined;
  private foreground: Spine | undefined;
  private lessons!: MergeTutorialView;
  /** The board has come near. */
  private isShownUp = false;
  private readonly ahead: { map?: Map2d; land?: LandShapes } = {};

  constructor({ level = new Episode(0).getLevel(0), ...options }: GameSceneOptions = {}) {
    super({ level, ...options });
  }

  override listBundles(): readonly string[] {
    const { board } = mirvane.travelBook.getCurrentPage();
    const episode = Episode.BundleId(this.level?.episodeNo ?? 0);
    const bundles = [...super.listBundles(), ...board.bundles, episode, 'particle'];
    const { width, height } = director.size;
    const zoom = OPENING_ZOOM * getScreenZoom();
    const units =
      this.level && listBundlesInSight(this.level, { width: width / zoom, height: height / zoom });
    if (mirvane.gameModes?.customHighlight) bundles.push('ads_map2d');
    return [...bundles, ...(units ?? [])];
  }

  override *makeAhead(): Pieces {
    const map = Merge.makeMap(this.level!);
    this.ahead.map = map;
    yield;
    if (LandView.canShow(map)) this.ahead.land = yield* shapeLand(map);
  }

  override findLateBundle(isMissing: (name: string) => boolean): string | undefined {
    const { game } = this;
    // A scene that is on its way in or out has none.
    const soon = [...WINDOWS, `person_${findGuest()}`, TAP_SOUNDS];
    const nearest = soon.find(isMissing) ?? (game && findNearestBundle(game, isMissing));
    return nearest ?? [GUEST].find(isMissing);
  }

  /** Most boards cover the whole scene. */
  override getBackgroundStyles(): BackgroundStyles | undefined {
    return mirvane.skins.getSlot('sceneBg');
  }

  override getBackgroundScaleCoef(): number {
    return Math.max(1, BACKGROUND_SCALE + PARALLAX * this.getNearness());
  }

  /** What lies behind the board moves with it, but less. */
  override updateBackgroundPosition(): void {
    const { background, scroll } = this;
    super.updateBackgroundPosition();
    if (!background || !scroll) return;
    const place = scroll.getCurrentScroll();
    const usual = PARALLAX * (1 + this.getNearness());
    const { x, y } = this.backgroundStyles?.reach ?? { x: usual, y: usual };
    const shift = (reach: number, size: number, covered: number, share: number) =>
      Math.min(reach * size, (covered - size) / 2 - 1) * Math.min(Math.max(2 * share - 1, -1), 1);
    const { resizeScale } = this.scene;
    const middle = this.getMiddle();
    const { scaleX, scaleY } = background;
    background.setPositionRound(
      middle.x + shift(x, this.width / resizeScale, background.width * scaleX, place.x),
      middle.y + shift(y, this.height / resizeScale, background.height * scaleY, place.y),
    );
  }

  /** How far the board is zoomed beyond the least. */
  private getNearness(): number {
    const { scroll } = this;
    return scroll ? scroll.zoom - scroll.zoomHandler!.minZoom : 0;
  }

  protected override openGame(level: Level, options: GameOptions): Merge {
    installBoardViews();
    return Merge.open(level, options, this.ahead.map);
  }

  override onSceneLoaded(sceneName: string = Environment.SCENE_MAIN): void {
    super.onSceneLoaded(sceneName);
    this.map = Map2dView.create(this.game.map, this.ahead.land);
    this.addScroll();
    this.addForeground();
    this.addPocket();
    this.addWorkers();
    this.map.animations.addChild(PixelsPlannerView.create(this.game, this.map), PIXELS_ZORDER);
    this.addCenterHint();
    this.addLessons();
    this.placeCamera();
    this.game.getScrollTotalTime = () => 1000 * SCROLL_TO_DURATION;
    this.game.onSubstractEnergy = this.createListener((amount: number, source: Unit) =>
      this.showSpentEnergy(amount, source),
    );
    this.game.makeNodeVisible = (node) =>
      panels.whenThere(node.createListener(({ makeNodeVisible }) => makeNodeVisible(node, this)));
    bindWindows(this.game);
    this.game.specialOfferPlanner.canBeSeen = () => mirvane.bundleLoader.isLoaded(GUEST) && offers.areThere();
    const { season } = this.game;
    if (season) season.onApproach = this.createListener((unit, next) => this.approach(unit, next));
    this.game.onShowUp = this.createListener(() => this.showUp());
  }

  private addScroll(): void {
    const { map, game } = this;
    const { width, height } = styles.Map2dView.cell;
    const scroll = ScrollView.create(map, {
      childrenVisibilityPadding: Math.max(width, height),
      scrollBarEnabled: false,
      zoom: true,
      outOfBoundaryScale: mirvane.skins.getSlot('boardPull'),
      inertialScrollFactor: 0.2,
    });
    this.scroll = scroll;
    map.setScroll(scroll);
    const boardZoom = new BoardZoom(game.map, scroll);
    this.boardZoom = boardZoom;
    map.nearness = getScreenZoom();
    game.map.getScrollZoom = () => (this.isShownUp ? boardZoom.read() : game.map.zoom);
    this.fitScroll();
    // On stage it is drawn, so it has to know by then what is out of sight.
    this.placeCamera();
    map.hideUnseen();
    this.scene.addChild(scroll, BOARD_ZORDER);
    const onUpdateScroll = this.createListener(() => {
      game.onUpdateScroll();
      this.updateBackgroundScale();
      this.updateBackgroundPosition();
    });
    scroll.onUpdatePositionListener = onUpdateScroll;
    scroll.onUpdateZoomListener = onUpdateScroll;
    scroll.onHandled = this.createListener(() => game.userStatus.reportUserAction());
    scroll.updateVisibility();
  }

  /** Some boards have something that sways between them and the player, on the lower edge of the screen. */
  private addForeground(): void {
    const { topAnimation } = this.backgroundStyles ?? {};
    if (!topAnimation || mirvane.gameModes.noBg) return;
    this.foreground = new Spine(topAnimation);
    this.foreground.setAnimation(0, 'animation', true);
    this.scene.addChild(this.foreground, FOREGROUND_ZORDER);
    this.placeForeground();
  }

  private placeForeground(): void {
    const { foreground } = this;
    const { x, y } = this.getMiddle();
    foreground?.setPosition(x, y + (foreground.height - this.height / this.scene.resizeScale) / 2);
  }

  /** What has found no cell floats over the board. The pocket outlives the scene, its views don't. */
  private addPocket(): void {
    const { pocket } = this.game;
    if (!pocket) return;
    const addBubble = this.createListener((bubble: PocketBubble) => {
      this.map.animations.addChild(PocketBubbleView.create(bubble, this.game, this.map));
    });
    for (const bubble of pocket.bubbles) addBubble(bubble);
    pocket.onAddBubble = addBubble;
    this.addCleaner(() => {
      if (pocket.onAddBubble === addBubble) pocket.onAddBubble = () => {};
    });
  }

  private addWorkers(): void {
    const { workers } = this.game;
    const addWorker = this.createListener((worker: Worker) => {
      this.addChild(WorkerView.create(worker));
    });
    for (const worker of workers.regular) addWorker(worker);
    workers.onAddWorker = addWorker;
    this.game.scrollToUnit = this.createListener((unit: Unit | Point) => {
      this.scroll.runAction(new CellScrollAction(unit as Point).easing(easeInOut(2)));
    });
  }

  /** Made anew for another size of the screen. */
  private addCenterHint(): void {
    this.centerHintView?.removeFromParent();
    const view = CenterHintView.create(this.game.centerHint);
    view.setContentSize(this.scene.getContentSize());
    view.setPosition(this.getMiddle());
    this.centerHintView = this.scene.addChild(view);
  }

  private showSpentEnergy(amount: number, source: Unit): void {
    if (showFeastPoints(amount, source)) return;
    const { animations } = this.map;
    const icon = frame('reward_icons', 'energy_small_png');
    const font = styles.FONTS.SCENE_ANIMATE_DELTA_TEXT;
    animateDelta(-amount, { ...this.map.getSourceCenterPosition(source), parent: animations, font, icon });
  }

  /** Hints that point, and a bubble that says why. */
  private addLessons(): void {
    const { game, map, scroll } = this;
    game.isScrolling = () => scroll.scrollActionRunning || scroll.scrollHandler.isProcessing();
    const adviceView = new MergeAdviceView(game.advice, map).start();
    new UnitStoryView(game.unitStories, map).start();
    this.lessons = MergeTutorialView.create(game.tutorial, map, adviceView);
    this.lessons.setContentSize(this.scene.getContentSize());
    this.scene.addChild(this.lessons).setPosition(this.scene.width / 2, this.scene.height / 2);
  }

  /** The board brings the unit to the player, and a little nearer. */
  private approach(unit: Unit, done: () => void): void {
    const zoomFocus = this.map.getCellAny(unit.x!, unit.y!);
    const { seconds, factor, most } = APPROACH;
    const zoom = new ZoomAction(seconds, {
      zoomKoef: factor,
      maxZoom: Math.max(most, this.scroll.zoom),
      zoomFocus,
    });
    this.scroll.runAction(zoom.easing(easeInOut(2))).whenOver(done);
  }

  private fitScroll(): void {
    // The board goes to the edges of the window, whatever the device covers of it.
    this.scroll.setContentSize(this.getContentSize());
    this.scroll.setScale(1 / this.scene.resizeScale);
    this.scroll.setPosition(this.getMiddle());
  }

  private placeCamera(): void {
    const { map2d } = this.map;
    const { x, y } = map2d.scrollCell ?? map2d.getMapCenterCell();
    this.showBasicZoom();
    this.scroll.scrollTo(this.map.alignInIsometricGrid(x, y));
  }

  private showBasicZoom(): void {
    const basic = this.boardZoom.getBasic();
    this.scroll.zoomHandler!.setZoom(this.isShownUp ? basic : OPENING_ZOOM * basic, true);
  }

  override playIntro(done: () => void): void {
    this.game.showUp(done);
  }

  showUp(): void {
    mirvane.audio.playSound(url('game', 'start_game'));
    this.zoomToBasic();
    this.scheduleOnce(() => {
      this.isShownUp = true;
      this.game.fogs.showBalloons();
    }, OPENING_SECONDS);
  }

  private zoomToBasic(): void {
    this.scroll.runAction(new ZoomAction(OPENING_SECONDS, { zoom: this.boardZoom.getBasic() }));
  }

  /** The board is the whole game: beyond it there is only the way out of the app. */
  override closeAction(): void {
    mirvane.askToLeaveApp?.();
  }

  override onChangeSize(isOtherOrientation?: boolean): void {
    const wish = this.findSeenWish();
    const wasUpright = this.width < this.height;
    super.onChangeSize(isOtherOrientation);
    this.fitScroll();
    this.placeForeground();
    this.addCenterHint();
    if (this.boardZoom.followScreen()) {
      this.map.nearness = getScreenZoom();
      this.showBasicZoom();
      if (this.scroll.zoomHandler!.zoomRunning) this.zoomToBasic();
    }
    const { scroll } = this;
    scroll.scrollToPoint(scroll.normalizePoint(scroll.getContainerPosition()));
    this.lessons.refresh();
    const isUpright = this.width < this.height;
    if (!wish || wasUpright === isUpright) return;
    // What stood on a tall screen may lie beyond the edge of a wide one, and the other way round.
    wish.isOutOfSight = true;
    this.game.counter.trigger();
  }

  /** The guest whose wish the player has before him. */
  private findSeenWish(): Customer | undefined {
    return this.game.customers.listActive().find(({ unit }) => {
      const wish = unit.onGetView()?.getAdditionalView('ingredients');
      return (
        wish &&
        rectContains({ ...this.getContentSize(), x: 0, y: 0 }, rectGetCenter(wish.getGlobalBoundingBox()))
      );
    });
  }
}
