import { DOMAdapter, getMaxFragmentPrecision, type ICanvas, type WebGLRenderer } from 'pixi.js';
import { director } from '../Director.ts';
import type { Size } from '../geometry.ts';
import { stage } from '../stage.ts';
import { sendChangesOnly } from './changedVertices.ts';
import { EarlyShader } from './EarlyShader.ts';
import { FileSource } from './FileSource.ts';
import { type GraphicsContext, openContext, watchContext, whenThere } from './graphicsContext.ts';
import { makeRenderer } from './makeRenderer.ts';
import { PixiPainter } from './PixiPainter.ts';
import { screen } from './screen.ts';
import { textPages } from './textPages.ts';

export interface ScreenSize {
  /** The canvas on the page, in the page's pixels. */
  canvas: Size;
  /** The part of the world that it shows, from its lower left corner. */
  design: Size;
  /** Device pixels for each of the page's. */
  pixelRatio?: number;
}

/** Larger ones take too long to make. */
const LARGEST_TEXTURE = 4096;

/** Pictures made for a density that differs by less are as sharp. */
const SAME_DENSITY = 0.01;

let renderer: WebGLRenderer<HTMLCanvasElement> | null = null;
let painter: PixiPainter | null = null;
/** As it was last asked for. */
let screenSize: ScreenSize | undefined;

/**
 * Draws the tree on a canvas from now on, in the size that `resizeRenderer` was last told. Nodes made before are drawn
 * as well. Answers whether the device can draw at all; while it cannot for a moment, this waits.
 */
export async function startRenderer(canvas: HTMLCanvasElement): Promise<boolean> {
  const { size } = director;
  screenSize ??= { canvas: size, design: size };
  // Each change of its size would have the browser make the picture behind it anew.
  const { canvas: shown, pixelRatio = 1 } = screenSize;
  const width = Math.round(shown.width * pixelRatio);
  const height = Math.round(shown.height * pixelRatio);
  if (canvas.width !== width) canvas.width = width;
  if (canvas.height !== height) canvas.height = height;
  const context = openContext(canvas);
  if (!context) return false;
  watchContext(canvas);
  renderer = await createRenderer(canvas, context);
  await whenThere(canvas, context);
  painter = new PixiPainter(renderer);
  stage.painter = painter;
  const readLimits = () => {
    // A context that is lost knows none.
    const largest: number | null = context.getParameter(context.MAX_TEXTURE_SIZE);
    if (!largest) return;
    screen.maxTextureSize = largest;
    screen.largestTexture = Math.min(LARGEST_TEXTURE, largest);
  };
  readLimits();
  canvas.addEventListener('webglcontextrestored', () => {
    readLimits();
    painter!.redrawAll();
    director.trigger('contextRestored');
  });
  textPages.onRestored = () => painter!.redrawAll();
  FileSource.onRestored = () => painter!.redrawAll();
  resizeRenderer(screenSize);
  if (stage.scene) painter.showScene(stage.scene);
  return true;
}

async function createRenderer(
  canvas: HTMLCanvasElement,
  context: GraphicsContext,
): Promise<WebGLRenderer<HTMLCanvasElement>> {
  await whenThere(canvas, context);
  const size = screenSize!;
  const created = makeRenderer();
  const adapter = DOMAdapter.get();
  // It would open a second context, only to ask what the device can do.
  DOMAdapter.set({ ...adapter, createCanvas: () => ({ getContext: () => context }) as unknown as ICanvas });
  try {
    // Its first shader wants to know that, and it keeps the answer.
    getMaxFragmentPrecision();
    await created.init({
      canvas,
      context: context as WebGL2RenderingContext,
      width: size.canvas.width,
      height: size.canvas.height,
      resolution: size.pixelRatio ?? 1,
      autoDensity: true,
      backgroundColor: 0,
      // What it would fetch now are ways of input and texts of its own, which the game does not use.
      manageImports: false,
    });
    sendChangesOnly(created.renderPipes.batch);
    if (created.context.webGLVersion === 2 && created.shader instanceof EarlyShader)
      created.shader.prepare(created.limits.maxBatchableTextures);
    return created;
  } catch (error) {
    if (context.isContextLost()) return createRenderer(canvas, context);
    throw error;
  } finally {
    DOMAdapter.set(adapter);
  }
}

export function resizeRenderer(size: ScreenSize): void {
  screenSize = size;
  const { canvas, design, pixelRatio = 1 } = size;
  director.setDesignSize(design.width, design.height);
  if (!renderer || !painter) return;
  renderer.resize(canvas.width, canvas.height, pixelRatio);
  painter.root.scale.set(canvas.width / design.width, -canvas.height / design.height);
  painter.root.position.set(0, canvas.height);
  const density = (canvas.height * pixelRatio) / design.height;
  // Sizes of canvases are rounded: nobody sees the difference, and phones change them all the time.
  if (Math.abs(density / screen.density - 1) > SAME_DENSITY) {
    screen.density = density;
    painter.redrawSharp();
  }
  painter.refresh();
}
