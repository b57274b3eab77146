/*
 * Fetches the files the game begins with and keeps the player company meanwhile. start() sets
 * several things going side by side: the page's own picture is taken over as background, a timer
 * decides when a fuller picture, animations, text and bar are worth loading, and preload() fetches
 * the files while a ticking timer follows their progress. These parts finish in no fixed order, so
 * each places itself when it arrives and tolerates the others being absent. When the files are
 * there, the scene's callback runs first and then those gathered by whenLoaded(), a list that all
 * instances share.
 */
import type { FontStyle, Fonts } from '../boot/base/fonts.ts';
import { resolutionScale, safeInsets } from '../boot/base/resolution.ts';
import { styles } from '../boot/base/styles.ts';
import { Environment } from '../boot/Environment.ts';
import { system } from '../boot/native/system.ts';
import { offerReload } from '../boot/pageNotice.ts';
import { bundles } from '../boot/resources/bundles.ts';
import { url } from '../boot/resources/links.ts';
import { processVirtualUrl } from '../boot/resources/resolve.ts';
import { director } from '../engine/Director.ts';
import { host, type TimerId } from '../engine/host.ts';
import { loader } from '../engine/Loader.ts';
import { Node } from '../engine/Node.ts';
import { Scene } from '../engine/Scene.ts';
import { Sprite } from '../engine/Sprite.ts';
import { TiledSprite } from '../engine/TiledSprite.ts';
import { textures } from '../engine/textures.ts';
import { once, wait } from '../engine/util/callbacks.ts';
import { __generateNotLocalizedText } from '../framework/ui/kit/texts.ts';
import { ScaledProgressBar } from '../framework/ui/ScaledProgressBar.ts';
import type { LabelTTF } from '../framework/ui/text/LabelTTF.ts';
import { Spine } from '../framework/ui/views/Spine.ts';
import { mirvane } from '../mirvane.ts';
import { getLoadingText } from './loadingText.ts';
import { takePagePicture } from './pagePicture.ts';
import { preload } from './preload.ts';
import type { LoadingAnimation } from './styles.ts';

/**
 * Milliseconds between two looks at the progress. With at most 20 points a look, the bar needs
 * five of them, about 250 ms, from 0 to 100, even if all files are there at once.
 */
const PERCENT_PERIOD = 50;
const PERCENT_STEP = 20;
/**
 * Milliseconds after which the player hears of failures; what comes later still starts the game. Whoever is just without
 * a network would lose the page by loading it again.
 */
const LONGEST_SILENCE = 20_000;
/**
 * Tries in all, the first included.
 */
const BACKGROUND_ATTEMPTS = 3;
const ANIMATIONS = 'loading_scene';
/** Pictures that come with the page. */
const BAR = { background: 'loadingA', progress: 'loadingB' };
/** The page's own picture, seen until the game draws. */
const PAGE_PICTURE = 'loading';
/** Milliseconds until the page's picture has faded, and a little more. */
const FADE = 500;
/** Who waits no longer, in milliseconds, has no time to look at more than that picture. */
const MOMENT = 500;
/** Of the files. Whose browser has kept them is on the board soon, and each picture more would hold him up. */
const MOST = 0.5;

/** The first scene: a picture and a bar, while the files are fetched that the game begins with. */
export class LoaderScene extends Scene {
  /** A loading has succeeded. */
  static loaded = false;
  private static waiting: (() => void)[] = [];

  readonly sceneName = Environment.SCENE_LOADER;
  private readonly bgContainer = new Node();
  private readonly animationsContainer = new Node();
  private wallpaper: Sprite | TiledSprite | undefined;
  /**
   * The picture last asked for, which may still be loading. It stays undefined until
   * loadBackground() runs.
   */
  private shownPicture: string | undefined;
  private message: LabelTTF | undefined;
  private progressBar: ScaledProgressBar | undefined;
  private animations: { spine: Spine; style: LoadingAnimation }[] = [];
  private drawPercent = 0;
  /**
   * Each tick replaces it with the timer of the next one, so clearing it ends the whole chain.
   */
  private percentInterval: TimerId | undefined;
  private moment: TimerId | undefined;

  static whenLoaded(callback: () => void): void {
    if (LoaderScene.loaded) callback();
    else LoaderScene.waiting.push(callback);
  }

  /**
   * The flag is set and the list emptied before the callbacks run. So a callback that calls
   * whenLoaded() is served at once, and a second call here repeats none of them.
   */
  static onLoaded(): void {
    LoaderScene.loaded = true;
    const callbacks = LoaderScene.waiting;
    LoaderScene.waiting = [];
    for (const callback of callbacks) callback();
  }

  /** Until then nothing is drawn behind the page's own picture. */
  static keepCanvasHidden(): void {
    director.isCovered = document.getElementById(PAGE_PICTURE) !== null;
  }

  /** Takes away the page's own picture, once the game has drawn its first one. */
  static readonly showCanvas = once(() => {
    director.isCovered = false;
    const picture = document.getElementById(PAGE_PICTURE);
    if (!picture) return;
    // Waits for one finished update, then lets go of the event, so the fading starts once and with
    // something drawn beneath.
    const drawn = director.on('afterUpdate', () => {
      drawn.clear();
      requestAnimationFrame(() => picture.classList.add('gone'));
      host.setTimeout(() => picture.remove(), FADE);
    });
  });

  constructor(
    private readonly urls: readonly string[] = [],
    private readonly callback: () => void = () => {},
  ) {
    super();
  }

  start(): this {
    for (const [container, zOrder] of [
      [this.bgContainer, 10],
      [this.animationsContainer, 11],
    ] as const) {
      container.setAnchorPoint(0.5, 0.5);
      this.addChild(container, zOrder);
    }
    this.layOut();
    mirvane.environment.setScene(this.sceneName);
    // A page without this picture is no failure: the scene goes on without it.
    takePagePicture(PAGE_PICTURE).then(
      () => this.showBackground(PAGE_PICTURE),
      () => {},
    );
    // With less than half loaded after 500 ms, the rest of the scene is shown at once. Otherwise
    // it gets another 1500 ms, 2 seconds in all, and onExit() cancels the timer if the game is
    // quicker.
    this.moment = host.setTimeout(() => {
      if (loader.getProgress(this.urls) < MOST) this.showProgress();
      else this.moment = host.setTimeout(() => this.showProgress(), 3 * MOMENT);
    }, MOMENT);
    this.followProgress();
    this.startLoading();
    return this;
  }

  private showProgress(): void {
    // Animations may hang on the wallpaper, so they wait for both the background and their own
    // bundle.
    const showAnimations = wait(2, () => this.showAnimations());
    this.loadBackground(showAnimations);
    this.loadAnimations(showAnimations);
    // Such a platform shows the progress itself and is fed by followProgress(), so text and bar
    // are left out.
    if (mirvane.platform.showLoading) return;
    this.loadMessage();
    this.loadProgressBar();
  }

  private startLoading(): void {
    const start = host.now();
    let notice: HTMLElement | undefined;
    preload(this.urls, {
      // The scene's own callback runs while loaded is still false; those who wait follow after it.
      onSuccess: () => {
        notice?.remove();
        this.callback();
        LoaderScene.onLoaded();
      },
      // Failures at 5 and at 25 seconds change the message twice, but only the second brings the
      // notice. It is kept, so that later failures add no other and a success can remove it.
      onFailure: (_errors, attempt) => {
        this.message?.setPlainString(`Error loading! Retry number: ${attempt}`);
        // The page's own picture may still hide the message.
        if (host.now() - start >= LONGEST_SILENCE) notice ??= offerReload();
      },
      onGivenUp: () => offerReload(),
    });
  }

  // ---- the picture

  /** Phones that are held upright have a picture of their own. */
  private findPicture(): string | undefined {
    const urls = bundles.loading_scene_images?.urls ?? {};
    const { language } = mirvane.settings;
    const isUpright = system.isMobile && this.width < this.height;
    // The first name with a file wins. For de on an upright phone the order is
    // background_mobile_de, background_mobile_en, background_de, background_en, background.
    const names = [
      ...(isUpright ? [`background_mobile_${language}`, 'background_mobile_en'] : []),
      ...[`background_${language}`, 'background_en', 'background'],
    ];
    const name = names.find((each) => urls[each]);
    return name && String(urls[name]);
  }

  private loadBackground(onDone: () => void): void {
    const picture = this.findPicture();
    this.shownPicture = picture;
    const load = (attempt: number) => {
      loader.load(picture ? [picture] : [], {
        onDone: (errors) => {
          if (errors && attempt < BACKGROUND_ATTEMPTS) return load(attempt + 1);
          // If the phone was turned meanwhile, another picture is wanted and this one is dropped.
          if (!errors && picture && picture === this.shownPicture) this.showBackground(picture);
          // Also after the last failed try, or the page's picture would cover the game until the
          // scene is left.
          LoaderScene.showCanvas();
          onDone();
        },
      });
    };
    load(1);
  }

  private showBackground(picture: string): void {
    this.wallpaper?.removeFromParent();
    const Background = styles.LoadingScene.pattern ? TiledSprite : Sprite;
    this.wallpaper = new Background(picture);
    this.bgContainer.addChild(this.wallpaper, -1);
    this.updateBackgroundPosAndScale();
  }

  private updateBackgroundPosAndScale(): void {
    const { wallpaper } = this;
    if (!wallpaper) return;
    // A pattern is repeated over the window; a single picture is enlarged until it covers it. For
    // 1000 x 500 in a window of 800 x 600 the scale is max(1.2, 0.8) = 1.2, and the sides are cut
    // off. A width of 0 is skipped, as it would divide by zero.
    if (wallpaper instanceof TiledSprite) wallpaper.setContentSize(this.width, this.height);
    else if (wallpaper.width > 0)
      wallpaper.setScale(Math.max(this.height / wallpaper.height, this.width / wallpaper.width));
    wallpaper.setPosition(this.width / 2, this.height / 2);
  }

  /** In the game's own typeface, which would otherwise come later. */
  private loadMessage(): void {
    const typeface = processVirtualUrl(url('main', 'basefont_ttf'));
    // Errors are not looked at: the message is made even if the typeface did not come.
    loader.load(typeface ? [typeface] : [], { onDone: () => this.createMessage(getLoadingText()) });
  }

  private createMessage(text: string): void {
    // A theme may have a font for it.
    const { LOADING_TEXT: font = styles.FONTS.TEXT } = styles.FONTS as { LOADING_TEXT?: FontStyle } & Fonts;
    this.message = __generateNotLocalizedText(text, font);
    this.bgContainer.addChild(this.message, 1);
    this.placeProgress();
  }

  // ---- what moves on it

  private loadAnimations(onDone: () => void): void {
    // Without such a bundle onDone is not called, and showAnimations() never runs.
    if (bundles[ANIMATIONS]) mirvane.bundleLoader.loadBundle(ANIMATIONS, { onSuccess: onDone });
  }

  private showAnimations(): void {
    this.animations = styles.LoadingScene.animations.map((style) => {
      const spine = new Spine(style.json);
      // Falls back to the container when there is no wallpaper to hang on.
      ((style.onBg && this.wallpaper) || this.animationsContainer).addChild(spine, style.zOrder);
      spine.setAnimationAndIdleAfter(nameOf(style, 'start') ?? 'start', nameOf(style, 'idle') ?? 'idle');
      return { spine, style };
    });
    this.updateAnimations();
  }

  private updateAnimations(): void {
    for (const { spine, style } of this.animations) {
      spine.setPosition(style.pos ?? { x: this.width / 2, y: this.height / 2 });
      // Shrinks to nine tenths of the window but never enlarges: a style 1000 wide gets 0.72 in a
      // window of 800, and 1 in one of 2000.
      spine.setScale(style.width ? Math.min(1, (0.9 * this.width) / style.width) : 1);
    }
  }

  onTransitionAnimationDidStart(): void {
    for (const { spine, style } of this.animations) {
      // Unlike start and idle this has no default name; without one the animation is left as it
      // is.
      const finish = nameOf(style, 'finish');
      if (!finish) continue;
      spine.setCompleteListener();
      spine.setAnimation(0, finish);
    }
  }

  // ---- the progress

  private loadProgressBar(): void {
    // Both pictures are needed; if either fails, there is no bar.
    Promise.all([BAR.background, BAR.progress].map(takePagePicture)).then(
      () => this.showProgressBar(),
      () => {},
    );
  }

  private followProgress(): void {
    const tick = () => {
      // Set before the early return below, which would otherwise end the ticking.
      this.percentInterval = host.setTimeout(tick, PERCENT_PERIOD);
      const percent = Math.floor(loader.getProgress(this.urls) * 100);
      if (this.drawPercent === percent) return;
      // At 50 percent loaded, a bar at 0 goes to 20, 40 and 50. Only the way up is limited; a fall
      // is followed in one step.
      this.drawPercent += Math.min(percent - this.drawPercent, PERCENT_STEP);
      mirvane.platform.showLoading?.(this.drawPercent);
      this.progressBar?.setPercentage(this.drawPercent);
    };
    this.percentInterval = host.setTimeout(tick, PERCENT_PERIOD);
  }

  private showProgressBar(): void {
    const { scale9 } = styles.LoadingScene.bar;
    const width = (mirvane.config.type === 'merge' && scale9.wideWidth) || scale9.width;
    this.progressBar = ScaledProgressBar.create(BAR);
    this.progressBar.setLength(width);
    this.progressBar.setScale(resolutionScale);
    // Loading has gone on while the bar's pictures came, so it starts at the value reached.
    this.progressBar.setPercentage(this.drawPercent);
    this.bgContainer.addChild(this.progressBar);
    this.placeProgress();
  }

  private placeProgress(): void {
    const { bar, message } = styles.LoadingScene;
    // The message's y counts from the bar: with a bar at 60 and an inset of 34 they stand at 94
    // and, for a message.y of 30, at 124.
    const y = bar.y + safeInsets.bottom;
    this.progressBar?.setPosition(this.width / 2, y);
    this.message?.setPosition(this.width / 2, y + message.y);
  }

  // ---- the window

  private layOut(): void {
    this.setContentSize(director.size);
    for (const container of [this.bgContainer, this.animationsContainer]) {
      container.setContentSize(this.width, this.height);
      container.setPosition(this.width / 2, this.height / 2);
    }
  }

  onChangeSize(): void {
    // Comes first, because everything below reads the new width and height.
    this.layOut();
    // Loads again only if another picture fits now. The callback is empty because the animations
    // must not be made twice.
    if (this.shownPicture && this.findPicture() !== this.shownPicture) this.loadBackground(() => {});
    this.updateBackgroundPosAndScale();
    this.updateAnimations();
    this.placeProgress();
    mirvane.eventBus.trigger('changeSceneSize');
  }

  override onExit(): void {
    host.clearTimeout(this.percentInterval);
    host.clearTimeout(this.moment);
    super.onExit();
    mirvane.bundleLoader.deleteBundle(ANIMATIONS);
    for (const picture of [PAGE_PICTURE, this.shownPicture ?? '']) {
      textures.release(picture);
      loader.release(picture);
    }
    // Does nothing if the canvas is already shown; otherwise the page's picture would outlive this
    // scene.
    LoaderScene.showCanvas();
  }
}

/**
 * The name in the player's language, else the English one, else undefined.
 */
function nameOf({ name }: LoadingAnimation, part: 'start' | 'idle' | 'finish'): string | undefined {
  const names = name?.[part];
  return names?.[mirvane.settings.language] ?? names?.en;
}
