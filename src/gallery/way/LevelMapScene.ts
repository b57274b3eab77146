/*
 * Sets up a scene with a paged map of episodes, layers behind it that move with the scrolling, and
 * a play button. Loading the scene writes the styles first, then creates the pager, the layers and
 * the pages, and at last registers how the map moves on after an episode. The pager is shared by
 * these steps: the layers follow its container, and the page listeners and the move to the next
 * episode set its current page.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { director } from '../../engine/Director.ts';
import type { Point, Size } from '../../engine/geometry.ts';
import { Node } from '../../engine/Node.ts';
import { middle } from '../../framework/ui/kit/places.ts';
import { MainScene } from '../../levelgames/way/MainScene.ts';
import { PagesViewParallax } from '../../levelgames/way/PagesViewParallax.ts';
import { DIRECTIONS, PagingScrollView } from '../../levelgames/way/PagingScrollView.ts';
import { PlayButton } from '../../levelgames/way/PlayButton.ts';
import { PlayButtonView } from '../../levelgames/way/PlayButtonView.ts';
import { Episode } from '../../levels/Episode.ts';
import { mirvane } from '../../mirvane.ts';
import { EpisodePage } from './EpisodePage.ts';

const LAYERS = { layers: [3, 3, 3], speed: [0, 0.25, 0.6], zIndex: [-5, -4, -3] };
/** Of the layers' pictures, whose edges meet. */
const RATIO = 4 / 3;
const BEHIND = -10;
/**
 * Three rows of five; placeLevels counts on five to a row.
 */
const LEVELS = 15;

/** A winding way over the page. */
function placeLevels({ width, height }: Size): Point[] {
  return Array.from({ length: LEVELS }, (_, index) => {
    const row = Math.floor(index / 5);
    // Odd rows run backwards, so level 5 stands right above level 4, in column 4. Level 7 is in
    // row 1, column 2: half the width, and 0.49 of the height less 10.
    const column = row % 2 ? 4 - (index % 5) : index % 5;
    return {
      x: width * (0.14 + 0.18 * column),
      y: height * (0.32 + 0.17 * row) + (column % 2 ? 24 : -10),
    };
  });
}

/** A map of levels, page by page. It stands in for the one that such a game would have. */
export class LevelMapScene extends MainScene {
  private pages: EpisodePage[] = [];
  private pager!: PagingScrollView;
  private layers: Node | undefined;

  override listBundles(): readonly string[] {
    return [...super.listBundles(), 'level_way', 'level_game'];
  }

  override getBackgroundStyles(): undefined {}

  override onSceneLoaded(): void {
    super.onSceneLoaded();
    const { scene } = this;
    const { width, height } = scene;
    const { episodes, user } = mirvane;
    // The last one is still to come.
    const amountPages = episodes.getAmountEpisodes() + 1;
    // Has to be there before the pages are made: EpisodePage never positions its levels itself.
    styles.LevelView.layouts.levels_1 = placeLevels({ width, height });
    styles.CurrentEpisodeLabel = {
      background: { image: frame('tooltip', 'tooltip_bg_png'), width: 520, height: 150 },
      label: {
        alignment: middle(0, 0),
        islandText: { alignment: middle(0, 32), font: styles.FONTS.WINDOW_TEXT, padding: -60 },
        levelsText: { alignment: middle(0, -24), font: styles.FONTS.WINDOW_TEXT },
      },
    };
    // The start page is held to the last one. With three episodes there are four pages, so a user
    // at episode 3 or beyond begins on the page that is still to come.
    const view = scene.addChild(
      PagingScrollView.create({
        styles: { visiblePages: 1, direction: DIRECTIONS.Horizontal },
        ...{ pageWidth: width, pageHeight: height, amountPages },
        beginPage: Math.min(user.episode, amountPages - 1),
      }),
    );
    view.setContentSize(width, height);
    // Kept before addLayers runs, which reads the pager's container at once.
    this.pager = view;
    this.addLayers();
    // The layers are measured by the window, so they are made anew when its size changes.
    mirvane.eventBus.on('changeSceneSize', () => this.addLayers(), scene);
    this.pages = Array.from({ length: amountPages }, (_, page) =>
      EpisodePage.create(page, new Episode(page), { width, height }),
    );
    for (const page of this.pages) view.addPage(page);
    // Makes a listener that goes one page on or back. At either end the page number stays as it
    // is: page 0 less 1 is held at 0.
    const turn = (by: number) => () => {
      view.currentPage = Math.min(Math.max(view.currentPage + by, 0), amountPages - 1);
      view.scrollToCurrentPage(false, true);
    };
    Object.assign(view, { onNextPageListener: turn(1), onPrevPageListener: turn(-1) });
    view.scrollToCurrentPage(true);
    // Comes after the pages are made, since it hands over the array itself; earlier it would pass
    // on the empty one.
    this.leadOn();
    this.addPlayButton();
  }

  /** They begin at the window's corner, wherever a turned device has put the map until it is built anew. */
  private addLayers(): void {
    const { pager, scene } = this;
    const { width, height } = director.size;
    // At least 4/3 of the height, so that a tall window is covered too: 1000 by 1200 gives a width
    // of 1600.
    const description = { ...LAYERS, width: Math.max(width, height * RATIO), height };
    this.layers?.removeFromParent();
    this.layers = scene.addChild(new Node(), BEHIND);
    // Undoes the scale of the scene, so the layers are laid out in the window's units.
    this.layers.setScale(1 / scene.resizeScale);
    this.layers.setPosition(scene.convertToNodeSpace({ x: 0, y: 0 }));
    const scrolled = this.layers.addChild(new Node());
    // The container's x is in the map's units and is scaled back here: at a scale of 0.5, -400
    // becomes -200. It runs once directly, so the layers don't start in the wrong place, and then
    // again as a scheduled update.
    const follow = () => scrolled.setPosition(pager.container.x * scene.resizeScale, 0);
    follow();
    scrolled.schedule(follow);
    new PagesViewParallax(description, scrolled, DIRECTIONS.Horizontal);
  }

  /** After the last level of an episode the map goes on. */
  private leadOn(): void {
    const { pager: view } = this;
    mirvane.mainObjects = {
      hose: {
        episodes: this.pages,
        changeEpisodeAnimation: false,
        gamePlayed() {},
        gotoNextEpisode(done, { target }) {
          // A target behind the last page ends on the last one.
          view.currentPage = Math.min(target, view.amountPages - 1);
          // Set before the scroll starts, so that its end can't be missed. It replaces itself
          // before calling done, so a later swipe doesn't report the episode again.
          view.onScrolledToCurrentPage = () => {
            view.onScrolledToCurrentPage = () => {};
            done();
          };
          view.scrollToCurrentPage(false, true, true);
        },
      },
    };
  }

  private addPlayButton(): void {
    // A button that is already there is kept when the scene is built again; the sections clear it
    // when they are left.
    mirvane.playButton ??= new PlayButton().start();
    const button = PlayButtonView.create(mirvane.playButton).addTo(this.scene);
    // The finger is shown as long as the button knows of no passed level.
    if (!mirvane.playButton.passedLevel) button.addFingerTip();
  }
}
