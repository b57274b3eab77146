import {
  AbstractRenderer,
  BackgroundSystem,
  BatcherPipe,
  BlendModePipe,
  CanvasSource,
  ColorMaskPipe,
  extensions,
  GCSystem,
  GlBatchAdaptor,
  GlBufferSystem,
  GlColorMaskSystem,
  GlContextSystem,
  GlEncoderSystem,
  GlGeometrySystem,
  GlLimitsSystem,
  GlobalUniformSystem,
  GlRenderTargetSystem,
  GlStateSystem,
  GlStencilSystem,
  GlTextureSystem,
  GlUniformGroupSystem,
  ImageSource,
  MeshPipe,
  RendererType,
  RenderGroupPipe,
  RenderGroupSystem,
  SpritePipe,
  StencilMask,
  StencilMaskPipe,
  ViewSystem,
  type WebGLRenderer,
} from 'pixi.js';
import { EarlyShader } from './EarlyShader.ts';
import { GreyMeshPipe, GreySpritePipe } from './grey.ts';
import { PiecesPipe } from './piecesDrawing.ts';

/** The renderer would draw into a texture first, if it were asked to. */
class NoBackBuffer {
  static readonly extension = { name: 'backBuffer' };
  readonly useBackBuffer = false;

  constructor(private readonly renderer: WebGLRenderer) {}

  renderEnd(): void {
    this.renderer.renderTarget.finishRenderPass();
  }
}

/** All meshes are drawn in batches with the sprites around them, never by themselves. */
class NoMeshAdaptor {
  static readonly extension = { name: 'mesh' };

  init(): void {}
  execute(): void {}
  destroy(): void {}
}

/** Of the extensions only those are enabled that the game draws with: the page waits for each of them. */
class NoExtensions extends GlContextSystem {
  protected override getExtensions(): void {
    // The first generation lacks what later ones have built in.
    if (this.webGLVersion === 1) super.getExtensions();
  }
}

/** Whether a shader may have a branch for each texture is tried out, which only old graphics make necessary. */
class Limits extends GlLimitsSystem {
  constructor(private readonly renderer: WebGLRenderer) {
    super(renderer);
  }

  override contextChange(): void {
    const { gl, context } = this.renderer;
    if (context.webGLVersion === 1) {
      super.contextChange();
      return;
    }
    this.maxTextures = gl.getParameter(gl.MAX_TEXTURE_IMAGE_UNITS);
    this.maxBatchableTextures = this.maxTextures;
    this.maxUniformBindings = gl.getParameter(gl.MAX_UNIFORM_BUFFER_BINDINGS);
    this.minUniformBufferOffsetAlignment = gl.getParameter(gl.UNIFORM_BUFFER_OFFSET_ALIGNMENT);
  }
}

/** When unused textures are freed. The renderer's own would have the browser call it with every frame. */
class Schedule {
  static readonly extension = { name: 'scheduler' };

  repeat(task: () => void, milliseconds: number): number {
    return window.setInterval(task, milliseconds);
  }

  cancel(id: number): void {
    window.clearInterval(id);
  }
}

const systems = [
  NoBackBuffer,
  BackgroundSystem,
  ViewSystem,
  GCSystem,
  Schedule,
  GlobalUniformSystem,
  RenderGroupSystem,
  NoExtensions,
  Limits,
  GlBufferSystem,
  GlTextureSystem,
  GlRenderTargetSystem,
  GlGeometrySystem,
  GlUniformGroupSystem,
  EarlyShader,
  GlEncoderSystem,
  GlStateSystem,
  GlStencilSystem,
  GlColorMaskSystem,
];

const pipes = [
  MeshPipe,
  BlendModePipe,
  BatcherPipe,
  SpritePipe,
  RenderGroupPipe,
  StencilMaskPipe,
  ColorMaskPipe,
  PiecesPipe,
  GreySpritePipe,
  GreyMeshPipe,
];

const adaptors = [GlBatchAdaptor, NoMeshAdaptor];

const byName = <Part extends { extension: { name: string } }>(parts: readonly Part[]) =>
  parts.map((value) => ({ name: value.extension.name, value }));

/** PixiJS's renderer without what the game never draws: filters, masks of pictures, vector graphics and more. */
export function makeRenderer(): WebGLRenderer<HTMLCanvasElement> {
  extensions.add(StencilMask, ImageSource, CanvasSource);
  const renderer = new AbstractRenderer({
    name: 'webgl',
    type: RendererType.WEBGL,
    systems: byName(systems),
    renderPipes: byName(pipes),
    renderPipeAdaptors: byName(adaptors),
  } as never);
  return renderer as unknown as WebGLRenderer<HTMLCanvasElement>;
}
