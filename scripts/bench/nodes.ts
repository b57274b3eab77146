/*
 * Compares the engine with bare PixiJS on equal work: each entry has a frame that changes nodes
 * and steps the director, and a plain counterpart that makes the like change to PixiJS objects and
 * renders them. The first prepare builds both scenes and the later ones reuse them, so whatever an
 * entry leaves behind is there for the next. The engine's scene is handed to the director only
 * while it is built, and the entries count on it still being the running one.
 */
import { Container, Sprite as PixiSprite, Texture as PixiTexture, Rectangle, WebGLRenderer } from 'pixi.js';
import { moveBy } from '../../src/engine/actions/index.ts';
import { director } from '../../src/engine/Director.ts';
import { SpriteFrame } from '../../src/engine/frames.ts';
import { Node } from '../../src/engine/Node.ts';
import { Scene } from '../../src/engine/Scene.ts';
import { Sprite } from '../../src/engine/Sprite.ts';
import { textures } from '../../src/engine/textures.ts';
import type { BenchEntry, BenchFrames } from './entries.ts';

const LAYERS = 4;
const NODES = 3000;
const MOVING = 500;
const ADDED = 1000;
const FRAME = 1 / 60;
/** Longer than the entry runs. */
const SECONDS = 1000;
const RATIO = 1.3;

/** The same 12,000 sprites in four layers, once as nodes and once straight with PixiJS. */
interface Scenes {
  map: Node;
  layers: Node[];
  frames: SpriteFrame[];
  plainMap: Container;
  plainLayers: Container[];
  plainTextures: PixiTexture[];
  drawPlain(): void;
}

/**
 * Holds the promise rather than its result, so that a second prepare that comes during the
 * building waits for the same scenes.
 */
let scenes: Promise<Scenes> | undefined;

/**
 * Lays sprites out in rows of 60, 16 apart: number 125 is in column 5 of row 2, at (80, 32). A
 * layer of 3000 fills 50 rows.
 */
function place(i: number): [x: number, y: number] {
  return [(i % 60) * 16, Math.floor(i / 60) * 16];
}

async function makeScenes(): Promise<Scenes> {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = 128;
  canvas.getContext('2d')!.fillRect(0, 0, 128, 128);
  // Sixteen cells of 32 cover the canvas of 128 in a four by four grid: cell 6 starts at (64, 32).
  // Both sides cut their pictures from these cells in the same order, so equal indices show equal
  // parts.
  const cells = Array.from({ length: 16 }, (_, i) => ({
    x: (i % 4) * 32,
    y: Math.floor(i / 4) * 32,
    width: 32,
    height: 32,
  }));

  const atlas = textures.add('bench', canvas);
  const frames = cells.map((cell, i) => new SpriteFrame(`bench${i}`, atlas, cell));
  const scene = new Scene();
  const map = scene.addChild(new Node());
  const layers = Array.from({ length: LAYERS }, () => {
    const layer = map.addChild(new Node());
    // Matches isRenderGroup on the plain layers below, so that both sides divide their work into
    // the same groups.
    layer.renderGroup = true;
    for (let i = 0; i < NODES; i++)
      layer.addChild(new Sprite(frames[i % frames.length]!)).setPosition(...place(i));
    return layer;
  });
  director.runSceneNow(scene);

  // The plain side has a renderer and a canvas of its own. PixiJS sets a renderer up
  // asynchronously, so init must have finished before drawPlain may be called.
  const renderer = new WebGLRenderer<HTMLCanvasElement>();
  await renderer.init({ canvas: document.createElement('canvas'), width: 100, height: 100 });
  // All sixteen plain textures share this one source, as the frames above share one atlas.
  const { source } = PixiTexture.from(canvas);
  const plainTextures = cells.map(
    ({ x, y, width, height }) => new PixiTexture({ source, frame: new Rectangle(x, y, width, height) }),
  );
  const stage = new Container();
  const plainMap = stage.addChild(new Container());
  const plainLayers = Array.from({ length: LAYERS }, () => {
    const layer = plainMap.addChild(new Container({ isRenderGroup: true }));
    for (let i = 0; i < NODES; i++) {
      const sprite = layer.addChild(new PixiSprite(plainTextures[i % plainTextures.length]));
      // PixiJS places a sprite by its top left corner unless told otherwise; 0.5 centres it on its
      // position.
      sprite.anchor.set(0.5);
      sprite.position.set(...place(i));
    }
    return layer;
  });
  return {
    map,
    layers,
    frames,
    plainMap,
    plainLayers,
    plainTextures,
    drawPlain: () => renderer.render(stage),
  };
}

function entry(
  name: string,
  prepare: (scenes: Scenes) => BenchFrames,
  budget: BenchEntry['budget'] = { ratio: RATIO },
): BenchEntry {
  return {
    name,
    budget,
    async prepare() {
      scenes ??= makeScenes();
      return prepare(await scenes);
    },
  };
}

export const nodeEntries: BenchEntry[] = [
  entry(
    'panning over 12,000 nodes',
    ({ map, plainMap, drawPlain }) => {
      let frame = 0;
      let plain = 0;
      return {
        frame() {
          // Runs through 1 to 99 and then 0, so the map has a new position in every frame and
          // never drifts away.
          map.x = ++frame % 100;
          director.step(FRAME);
        },
        plain() {
          plainMap.x = ++plain % 100;
          drawPlain();
        },
      };
    },
    { ratio: RATIO, milliseconds: 1 },
  ),

  entry('500 moving nodes', ({ layers, plainLayers, drawPlain }) => {
    // The slice is a copy of the first 500 children. They are moved off their grid places and stay
    // where the last frame put them.
    const nodes = layers[2]!.children.slice(0, MOVING);
    const sprites = plainLayers[2]!.children.slice(0, MOVING);
    let frame = 0;
    let plain = 0;
    return {
      frame() {
        const shift = ++frame % 100;
        for (let i = 0; i < MOVING; i++) nodes[i]!.setPosition(i + shift, shift);
        director.step(FRAME);
      },
      plain() {
        const shift = ++plain % 100;
        for (let i = 0; i < MOVING; i++) sprites[i]!.position.set(i + shift, shift);
        drawPlain();
      },
    };
  }),

  entry(
    '500 nodes with running actions',
    ({ layers, plainLayers, drawPlain }) => {
      const nodes = layers[2]!.children.slice(0, MOVING);
      const sprites = plainLayers[2]!.children.slice(0, MOVING);
      // Covers 600 in 1000 seconds, which is 0.01 for each frame of a sixtieth, so the actions are
      // still running when the entry ends.
      for (const node of nodes) node.runAction(moveBy(SECONDS, 600, 0));
      // Read when the entry is prepared, since an earlier entry may have moved these sprites.
      const starts = sprites.map((sprite) => sprite.x);
      let time = 0;
      return {
        frame: () => director.step(FRAME),
        plain() {
          time += FRAME;
          // Worked out from the whole time and added to the start, as a movement by a distance
          // needs: after 60 frames the shift is 0.6.
          const shift = (600 * time) / SECONDS;
          for (let i = 0; i < MOVING; i++) {
            const sprite = sprites[i]!;
            sprite.position.set(starts[i]! + shift, sprite.position.y);
          }
          drawPlain();
        },
        finish() {
          // The nodes outlive the entry, and actions left on them would go on during the next
          // ones.
          for (const node of nodes) node.stopAllActions();
        },
      };
    },
    { ratio: 1.2 },
  ),

  entry('idle frame', ({ drawPlain }) => ({
    frame: () => director.step(FRAME),
    plain: drawPlain,
  })),

  entry('adding and removing 1,000 nodes', ({ layers, frames, plainLayers, plainTextures, drawPlain }) => {
    const layer = layers[3]!;
    const plainLayer = plainLayers[3]!;
    let nodes: Node[] = [];
    let sprites: PixiSprite[] = [];
    // Reads both lists when it is called, so it takes away the last batch of each side and leaves
    // the layers with their first 3000 children.
    const clear = () => {
      for (const node of nodes) node.removeFromParent();
      for (const sprite of sprites) sprite.removeFromParent();
    };
    return {
      frame() {
        // The first frame finds the list empty and only adds. Each later one removes 1000 and adds
        // 1000, so the layer holds 4000 whenever it is drawn.
        for (const node of nodes) node.removeFromParent();
        nodes = [];
        for (let i = 0; i < ADDED; i++) {
          const node = new Sprite(frames[i % frames.length]!);
          node.setPosition(...place(i));
          nodes.push(layer.addChild(node));
        }
        director.step(FRAME);
      },
      plain() {
        for (const sprite of sprites) sprite.removeFromParent();
        sprites = [];
        for (let i = 0; i < ADDED; i++) {
          const sprite = new PixiSprite(plainTextures[i % plainTextures.length]);
          sprite.anchor.set(0.5);
          sprite.position.set(...place(i));
          sprites.push(plainLayer.addChild(sprite));
        }
        drawPlain();
      },
      finish: clear,
    };
  }),
];
