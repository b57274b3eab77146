import {
  type Container,
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  ExtensionType,
  extensions,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  type InstructionSet,
  type Mesh,
  type Renderer,
  type RenderPipe,
  roundPixelsBitGl,
  Shader,
  type Sprite,
} from 'pixi.js';

/** Pictures whose elements name this batcher are drawn in shades of grey, a whole batch in one go. */
export const GREY_BATCHER = 'grey';

/** A little darker than the colours were: what is grey steps back. */
const greyBit = {
  name: 'grey-bit',
  fragment: { end: 'finalColor.rgb = vec3(dot(finalColor.rgb, vec3(0.25)));' },
};

let shader: (Shader & { maxTextures: number }) | undefined;

function greyShader(maxTextures: number): Shader & { maxTextures: number } {
  if (shader?.maxTextures === maxTextures) return shader;
  const glProgram = compileHighShaderGlProgram({
    name: 'grey-batch',
    bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, greyBit],
  });
  const resources = { batchSamplers: getBatchSamplersUniformGroup(maxTextures) };
  shader = Object.assign(new Shader({ glProgram, resources }), { maxTextures });
  return shader;
}

class GreyBatcher extends DefaultBatcher {
  static override extension = { type: [ExtensionType.Batcher], name: GREY_BATCHER as 'default' } as const;

  constructor(options: { maxTextures: number }) {
    super(options);
    this.name = GREY_BATCHER as 'default';
    this.shader = greyShader(options.maxTextures);
  }

  override _updateMaxTextures(maxTextures: number): void {
    this.shader = greyShader(maxTextures);
  }
}

/** Hands sprites on to the renderer's own way of drawing them, as elements of the grey batches. */
export class GreySpritePipe implements RenderPipe<Sprite> {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'greySprite' } as const;

  constructor(private readonly renderer: Renderer) {}

  addRenderable(sprite: Sprite, instructions: InstructionSet): void {
    const pipe = this.renderer.renderPipes.sprite;
    // biome-ignore lint/complexity/useLiteralKeys: the types let a private method be called only like this
    pipe['_getGpuSprite'](sprite).batcherName = GREY_BATCHER;
    pipe.addRenderable(sprite, instructions);
  }

  updateRenderable(sprite: Sprite): void {
    this.renderer.renderPipes.sprite.updateRenderable(sprite);
  }

  validateRenderable(sprite: Sprite): boolean {
    return this.renderer.renderPipes.sprite.validateRenderable(sprite);
  }
}

export class GreyMeshPipe implements RenderPipe<Mesh> {
  static extension = { type: [ExtensionType.WebGLPipes], name: 'greyMesh' } as const;

  constructor(private readonly renderer: Renderer) {}

  addRenderable(mesh: Mesh, instructions: InstructionSet): void {
    const pipe = this.renderer.renderPipes.mesh;
    // biome-ignore lint/complexity/useLiteralKeys: the types let a private method be called only like this
    pipe['_getBatchableMesh'](mesh).batcherName = GREY_BATCHER;
    pipe.addRenderable(mesh, instructions);
  }

  updateRenderable(mesh: Mesh): void {
    this.renderer.renderPipes.mesh.updateRenderable(mesh);
  }

  validateRenderable(mesh: Mesh): boolean {
    return this.renderer.renderPipes.mesh.validateRenderable(mesh);
  }
}

extensions.add(GreyBatcher);

const greyPipes: Record<string, string> = { sprite: 'greySprite', mesh: 'greyMesh' };
const plainPipes: Record<string, string> = { greySprite: 'sprite', greyMesh: 'mesh' };

/** Turns a sprite or a mesh grey, or back. Its batches are put together anew. */
export function setGrey(picture: Container, on: boolean): void {
  const view = picture as Sprite | Mesh;
  const pipe = (on ? greyPipes : plainPipes)[view.renderPipeId];
  if (!pipe) return;
  Object.assign(view, { renderPipeId: pipe });
  view.unload();
  const group = view.renderGroup ?? view.parentRenderGroup;
  if (group) group.structureDidChange = true;
}
