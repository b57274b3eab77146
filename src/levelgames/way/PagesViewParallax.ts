/*
 * Builds the moving background of a map from numbered pictures. The constructor makes one
 * ParallaxBackground for each layer whose picture exists and hands it a function that produces
 * tiles. The pictures of those tiles are gathered in one list, through which updateScale fits them
 * to the window.
 */
import { frame } from '../../boot/resources/links.ts';
import { hasFrame } from '../../boot/resources/resolve.ts';
import { director } from '../../engine/Director.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { getSceneSize } from '../../framework/ui/kit/scene.ts';
import { mirvane } from '../../mirvane.ts';
import type { Direction } from './PagingScrollView.ts';
import { ParallaxBackground } from './ParallaxBackground.ts';

export interface ParallaxDescription {
  /** How many, by how wide the window is. */
  layers?: readonly number[];
  /**
   * "scene" stands for the size of the scene at the time of building.
   */
  width: number | 'scene';
  height: number | 'scene';
  /** One of each for every layer. */
  speed: readonly number[];
  zIndex: readonly number[];
}

/** The layers behind a map of pages. Far ones move more slowly than near ones. */
export class PagesViewParallax {
  readonly parallaxBackgrounds: Sprite[] = [];

  constructor(
    { layers, width, height, speed, zIndex }: ParallaxDescription,
    parent: Node,
    direction: Direction,
  ) {
    // Without layers the list stays empty and updateScale has nothing to do.
    if (!layers) return;
    const scene = getSceneSize();
    const size = {
      width: width === 'scene' ? scene.width : width,
      height: height === 'scene' ? scene.height : height,
    };
    for (let layer = 0; layer < layers[mirvane.wideMode.mode]!; layer++) {
      const id = `episodes_bg_jpg_${layer}`;
      // A missing picture leaves out its layer, but the others keep their own numbers and so their
      // own speed and order.
      if (!hasFrame('level_way', id)) continue;
      const createTile = () => {
        const tile = new Node();
        tile.setContentSize(size);
        tile.setAnchorPoint(0.5, 0.5);
        const picture = new Sprite(frame('level_way', id));
        this.parallaxBackgrounds.push(picture);
        tile.addChild(picture).setPosition(size.width / 2, size.height / 2);
        return tile;
      };
      parent.addChild(ParallaxBackground.create(speed[layer]!, direction, createTile), zIndex[layer]);
    }
    // Comes after the loop, when the pictures that the layers have made are in the list.
    this.updateScale();
  }

  /** Each picture covers the window. */
  updateScale(): void {
    const { width, height } = director.size;
    for (const picture of this.parallaxBackgrounds)
      picture.setScale(Math.max(width / picture.width, height / picture.height));
  }
}
