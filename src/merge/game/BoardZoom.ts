import { engineHooks } from '../../engine/hooks.ts';
import { isHandheld } from '../../engine/input/devices.ts';
import type { ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import type { Map2d } from '../../map2d/Map2d.ts';
import { mirvane } from '../../mirvane.ts';

/** On screens much wider than high the board is shown larger, most of all on small ones. */
const WIDE_ZOOM = { handheld: 1.85, computer: 1.2 };

export function getScreenZoom(): number {
  if (mirvane.wideMode.mode !== WideMode.HORIZONTAL) return 1;
  return isHandheld() ? WIDE_ZOOM.handheld : WIDE_ZOOM.computer;
}

/** Remembers how near the player is. What it answers tells the zoom to go back to: turned meanwhile, the board has its own. */
export function keepZoom(scroll: ScrollView): () => number {
  const { zoom } = scroll;
  const screenZoom = getScreenZoom();
  return () => (getScreenZoom() === screenZoom ? zoom : scroll.zoom);
}

/**
 * The zoom that the player has chosen. The board remembers it as it is on an upright screen: turned there and back, or
 * closed one way and opened the other, the game shows as much as before.
 */
export class BoardZoom {
  /** The zoom that suited the screen when it was last looked at. */
  private screenZoom = getScreenZoom();

  constructor(
    private readonly map: Pick<Map2d, 'zoom'>,
    private readonly scroll: ScrollView,
  ) {}

  /** What the board is shown at while nothing moves it. */
  getBasic(): number {
    const zoom = this.scroll.zoomHandler!.normalizeZoom((this.map.zoom ?? 1) * this.screenZoom);
    return mirvane.skins.getSlot('basicZoom', zoom) ?? zoom;
  }

  /**
   * What the board is to remember. Only another zoom than the basic one is the player's choice, and only while he may
   * choose: stories and windows look at the board closely.
   */
  read(): number | undefined {
    const { zoom, zoomHandler } = this.scroll;
    const shown = zoomHandler!.normalizeZoom(zoom);
    const isChosen = engineHooks.mayTakeInput(this.scroll) && !zoomHandler!.zoomRunning;
    if (!isChosen || shown === this.getBasic()) return this.map.zoom;
    return shown / this.screenZoom;
  }

  /** Answers whether the screen now asks for another zoom. */
  followScreen(): boolean {
    const before = this.screenZoom;
    this.screenZoom = getScreenZoom();
    return before !== this.screenZoom;
  }
}
