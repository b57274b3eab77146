import { WebGLRenderer } from 'pixi.js';
import { director } from '../Director.ts';
import type { Size } from '../geometry.ts';
import { stage } from '../stage.ts';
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

let renderer: WebGLRenderer<HTMLCanvasElement> | null = null;
let painter: PixiPainter | null = null;

/** Draws the tree on a canvas from now on. Nodes made before are drawn as well. */
export async function startRenderer(canvas: HTMLCanvasElement, size: ScreenSize): Promise<void> {
  renderer = new WebGLRenderer<HTMLCanvasElement>();
  await renderer.init({
    canvas,
    width: size.canvas.width,
    height: size.canvas.height,
    resolution: size.pixelRatio ?? 1,
    autoDensity: true,
    antialias: false,
    backgroundColor: 0,
    powerPreference: 'high-performance',
  });
  painter = new PixiPainter(renderer);
  stage.painter = painter;
  screen.largestTexture = Math.min(4096, renderer.gl.getParameter(renderer.gl.MAX_TEXTURE_SIZE));
  canvas.addEventListener('webglcontextrestored', () => {
    painter!.redrawAll();
    director.trigger('contextRestored');
  });
  textPages.onRestored = () => painter!.redrawAll();
  resizeRenderer(size);
  if (stage.scene) painter.showScene(stage.scene);
}

export function resizeRenderer({ canvas, design, pixelRatio = 1 }: ScreenSize): void {
  director.setDesignSize(design.width, design.height);
  if (!renderer || !painter) return;
  renderer.resize(canvas.width, canvas.height, pixelRatio);
  painter.root.scale.set(canvas.width / design.width, -canvas.height / design.height);
  painter.root.position.set(0, canvas.height);
  const density = (canvas.height * pixelRatio) / design.height;
  const isOther = density !== screen.density;
  screen.density = density;
  if (isOther) painter.redrawAll();
  painter.refresh();
}
