/*
 * Replaces the plain picture of a sprite by a mesh with its own shader, for flickering or
 * blurring. The mesh repeats the sprite's corners and texture coordinates and hangs in the view of
 * an extra child node, while the original picture stays in place but is not rendered. The caller
 * drives the effect through the returned object: values passed to it go to the shader's uniforms,
 * and removing it brings the plain picture back. Mesh, geometry and uniforms belong to one effect;
 * the texture source is shared with other pictures.
 */
import {
  Buffer,
  BufferUsage,
  Geometry,
  GlMeshAdaptor,
  GlProgram,
  Mesh,
  Shader,
  UniformGroup,
  type WebGLRenderer,
} from 'pixi.js';
import { Node } from '../Node.ts';
import type { Sprite } from '../Sprite.ts';
import { stage } from '../stage.ts';
import { throwAsync } from '../util/throwAsync.ts';
import { frameTexture } from './gpuTextures.ts';

/**
 * The colour is multiplied by its opacity here because the texels hold premultiplied colours as
 * well.
 */
const vertex = `
in vec2 aPosition;
in vec2 aUV;
in float aHeight;
out vec2 vUV;
out float vHeight;
out vec4 vColor;
uniform mat3 uProjectionMatrix;
uniform mat3 uWorldTransformMatrix;
uniform mat3 uTransformMatrix;
uniform vec4 uColor;
void main(void) {
  mat3 way = uProjectionMatrix * uWorldTransformMatrix * uTransformMatrix;
  gl_Position = vec4((way * vec3(aPosition, 1.0)).xy, 0.0, 1.0);
  vUV = aUV;
  vHeight = aHeight;
  vColor = vec4(uColor.rgb * uColor.a, uColor.a);
}`;

const head = `
in vec2 vUV;
in float vHeight;
in vec4 vColor;
out vec4 finalColor;
uniform sampler2D uTexture;
`;

/**
 * The brightened colour may not exceed the texel's alpha, or it would no longer be a valid
 * premultiplied colour: 0.4 with a flickColor of 1 and a sineTime of 0.5 would give 0.6, but at
 * alpha 0.5 it stops at 0.5.
 */
const flicker = `${head}
uniform float sineTime;
uniform vec3 flickColor;
void main(void) {
  vec4 texel = texture(uTexture, vUV);
  vec3 color = clamp(texel.rgb + texel.rgb * flickColor * sineTime, 0.0, texel.a);
  finalColor = vColor * vec4(color, texel.a);
}`;

/** Where the condition holds, a pixel stays sharp; "vHeight" counts from the picture's upper edge. */
const blur = (staysSharp: string) => `${head}
uniform float u_blurOffset;
uniform float u_blurStrength;
uniform float u_extent;
uniform vec4 u_frame;
vec4 read(vec2 place) {
  return texture(uTexture, clamp(place, u_frame.xy, u_frame.zw));
}
void main(void) {
  vec4 texel = texture(uTexture, vUV);
  finalColor = texel;
  if (${staysSharp}) return;
  float width = u_blurStrength * 4.0;
  // What is seen through does not darken what is beside it.
  vec4 sum = texel;
  for (int i = 1; i < 4; i++) {
    float ring = float(i);
    if (ring >= width) break;
    float w = 1.0 - ring / width;
    w = w * w * (3.0 - 2.0 * w);
    float o = ring * u_blurOffset;
    float d = o * 1.41421356;
    sum += w * (read(vUV + vec2(0.0, o)) + read(vUV - vec2(0.0, o)));
    sum += w * (read(vUV + vec2(o, 0.0)) + read(vUV - vec2(o, 0.0)));
    sum += w * (read(vUV + vec2(d, d)) + read(vUV - vec2(d, d)));
    sum += w * (read(vUV + vec2(d, -d)) + read(vUV - vec2(d, -d)));
  }
  finalColor = vec4(sum.rgb / max(sum.a, 0.001) * texel.a, texel.a);
}`;

/** By their names. */
const fragments = {
  flicker,
  blur_fade: blur('false'),
  blur_curtain: blur('vHeight > u_extent'),
  blur_curtain_reverse: blur('vHeight < 1.0 - u_extent'),
};
export type ProgramName = keyof typeof fragments;

/**
 * One set serves all programs, and each reads only what it declares. A blur strength of 0.5 gives
 * a width of 2, so only the first ring counts, with weight 0.5; at 0 the picture stays sharp. With
 * an extent of 0.3, the curtain blurs the upper 30 percent and its reverse the lower 30 percent.
 */
const makeUniforms = () =>
  new UniformGroup({
    sineTime: { value: 0, type: 'f32' },
    flickColor: { value: new Float32Array(3), type: 'vec3<f32>' },
    u_blurOffset: { value: 0, type: 'f32' },
    u_blurStrength: { value: 0, type: 'f32' },
    u_extent: { value: 0, type: 'f32' },
    u_frame: { value: new Float32Array(4), type: 'vec4<f32>' },
  });
export type ProgramValues = Partial<ReturnType<typeof makeUniforms>['uniforms']>;

/** A picture is drawn by a program of its own. */
export interface PictureEffect {
  set(values: ProgramValues): void;
  /** The picture looks as before. */
  remove(): void;
}

/** The game draws all meshes together with the sprites around them; these need their own way. */
function letMeshesStandAlone(renderer: WebGLRenderer): void {
  // The adaptor set up with the renderer draws nothing, so a mesh with its own shader would stay
  // invisible. The exchange happens once per renderer.
  const pipe = renderer.renderPipes.mesh as unknown as { _adaptor: object };
  if (pipe._adaptor instanceof GlMeshAdaptor) return;
  const adaptor = new GlMeshAdaptor();
  adaptor.init();
  pipe._adaptor = adaptor;
}

/**
 * Covers only the trimmed part of the frame, with two triangles. Mirroring and rotation are
 * already in the texture coordinates. The numbers are taken once: a later change of frame or flip
 * does not reach the geometry.
 */
function makeGeometry(sprite: Sprite): { geometry: Geometry; frame: Float32Array<ArrayBuffer> } {
  const texture = frameTexture(sprite.getSpriteFrame(), sprite.flippedX, sprite.flippedY);
  const { x, y, width, height } = texture.trim ?? texture.orig;
  const { x0, y0, x1, y1, x2, y2, x3, y3 } = texture.uvs;
  const places = [x0, y0, x1, y1, x2, y2, x3, y3];
  const [across, down] = [0, 1].map((axis) => places.filter((_, index) => index % 2 === axis)) as [
    number[],
    number[],
  ];
  // y points up, so this turns it round: in a picture 100 high, a trimmed part from 10 to 90 gets
  // 0.9 at its lower and 0.1 at its upper corners.
  const heights = [y, y, y + height, y + height].map((each) => 1 - each / texture.orig.height);
  const positions = [x, y, x + width, y, x + width, y + height, x, y + height];
  const buffer = (numbers: readonly number[]) =>
    new Buffer({ data: new Float32Array(numbers), usage: BufferUsage.VERTEX });
  const geometry = new Geometry({
    attributes: {
      aPosition: { buffer: buffer(positions), format: 'float32x2' },
      aUV: { buffer: buffer(places), format: 'float32x2' },
      aHeight: { buffer: buffer(heights), format: 'float32' },
    },
    indexBuffer: new Buffer({ data: new Uint32Array([0, 1, 2, 0, 2, 3]), usage: BufferUsage.INDEX }),
  });
  // Smallest and largest are searched for because mirrored or rotated frames list their corners in
  // another order. The blur keeps its reads within these bounds, away from neighbours in the same
  // atlas.
  const frame = [Math.min(...across), Math.min(...down), Math.max(...across), Math.max(...down)];
  return { geometry, frame: new Float32Array(frame) };
}

/** Draws the sprite by that program until it is removed. Nothing where the sprite is not seen, or the program fails. */
export function putEffect(sprite: Sprite, name: ProgramName): PictureEffect | undefined {
  const renderer = (stage.painter as unknown as { renderer?: WebGLRenderer } | null)?.renderer;
  if (!renderer || !sprite.picture || !sprite.getSpriteFrame()) return undefined;
  try {
    letMeshesStandAlone(renderer);
    const { geometry, frame } = makeGeometry(sprite);
    const values = makeUniforms();
    values.uniforms.u_frame = frame;
    const { source } = frameTexture(sprite.getSpriteFrame());
    const glProgram = GlProgram.from({ vertex, fragment: fragments[name], name });
    const resources = { uTexture: source, uSampler: source.style, values };
    const mesh = new Mesh({ geometry: geometry as never, shader: new Shader({ glProgram, resources }) });
    // With a child the sprite has a view in which both can stand.
    const holder = sprite.addChild(new Node(), -1);
    holder.view!.addChild(mesh);
    const { picture } = sprite;
    // Hidden only once the mesh stands in the view, so an error before this leaves the plain
    // picture showing.
    picture.renderable = false;
    return {
      set(changes) {
        Object.assign(values.uniforms, changes);
        values.update();
        // The hidden picture still carries the sprite's opacity and tint. The mesh takes them over
        // only in this call, so a fade needs it repeated.
        mesh.alpha = picture.alpha;
        mesh.tint = picture.tint;
        // Only what changes is drawn anew.
        stage.painter?.updatePicture(sprite);
      },
      remove() {
        picture.renderable = true;
        holder.removeFromParent();
        mesh.destroy();
        // Destroying a mesh leaves its geometry alive, so the buffers are freed separately.
        geometry.destroy(true);
      },
    };
  } catch (error) {
    throwAsync(error);
    return undefined;
  }
}
