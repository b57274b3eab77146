import { director } from '../Director.ts';
import { contextOptions } from './contextOptions.ts';

/** How long a browser may take to give the graphics back to a page that is seen, in milliseconds. */
const PATIENCE = 5000;
const CHECK_PERIOD = 1000;

export type GraphicsContext = WebGL2RenderingContext | WebGLRenderingContext;

/** Nothing when the device has no graphics for a page. */
export function openContext(canvas: HTMLCanvasElement): GraphicsContext | null {
  const open = (kind: string) => canvas.getContext(kind, contextOptions) as GraphicsContext | null;
  const context = open('webgl2') ?? open('webgl');
  if (context) breakCompilation(context);
  return context;
}

/** The renderer compiles a shader again and again until it works, which it never does while the context is lost. */
function breakCompilation(context: GraphicsContext): void {
  const read = context.getShaderParameter;
  context.getShaderParameter = (shader, name) => {
    const value = read.call(context, shader, name);
    if (!value && context.isContextLost()) throw new Error('The graphics context is lost');
    return value;
  };
}

/** Tells when the browser keeps a lost context from a page that is seen. */
export function watchContext(canvas: HTMLCanvasElement): void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = (left: number) => {
    timer = setTimeout(() => {
      if (left <= 0) director.trigger('contextMissing');
      else wait(document.hidden ? PATIENCE : left - CHECK_PERIOD);
    }, CHECK_PERIOD);
  };
  canvas.addEventListener('webglcontextlost', (event) => {
    // Only who says so gets the context back.
    event.preventDefault();
    clearTimeout(timer);
    wait(PATIENCE);
  });
  canvas.addEventListener('webglcontextrestored', () => clearTimeout(timer));
}

export function whenThere(canvas: HTMLCanvasElement, context: GraphicsContext): Promise<void> {
  return new Promise((resolve) => {
    if (context.isContextLost())
      canvas.addEventListener('webglcontextrestored', () => resolve(), { once: true });
    else resolve();
  });
}
