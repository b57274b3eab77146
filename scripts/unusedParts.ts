import type { Plugin } from 'vite';

/** Parts of the renderer, by the ends of their paths, and what stands in their place. */
const parts: Record<string, string> = {
  // Input, texts, sheets of pictures and more, which it brings or would fetch. The game has its own.
  'pixi.js/lib/environment-browser/browserAll': '',
  'pixi.js/lib/environment-webworker/webworkerAll': '',
  'pixi.js/lib/spritesheet/init': '',
  // "makeRenderer.ts" names what the game draws with.
  'pixi.js/lib/rendering/init': '',
  'pixi.js/lib/scene/mesh/init': '',
  // Colours are numbers.
  'colord/index': 'export const extend = () => {}; export const colord = () => ({ isValid: () => false });',
  'colord/plugins/names': 'export default undefined;',
  // Shaders for WebGPU.
  'gpu/shader/GpuProgram': 'export class GpuProgram { static from() {} }',
  // Textures are made of the game's own files, of canvases and of numbers.
  'texture/utils/textureFrom':
    'export const autoDetectSource = undefined; export const resourceToTexture = undefined; export const textureFrom = undefined;',
  'uploaders/glUploadCompressedTextureResource':
    'export const glUploadCompressedTextureResource = undefined;',
  'uploaders/glUploadCubeTextureResource':
    'export const createGlUploadCubeTextureResource = () => undefined;',
  'uploaders/glUploadVideoResource': 'export const glUploadVideoResource = undefined;',
  // What containers could do besides.
  'container-mixins/cacheAsTextureMixin': 'export const cacheAsTextureMixin = {};',
  'container-mixins/findMixin': 'export const findMixin = {};',
  'container-mixins/getFastGlobalBoundsMixin': 'export const getFastGlobalBoundsMixin = {};',
  'container-mixins/measureMixin': 'export const measureMixin = {};',
  'container-mixins/toLocalGlobalMixin': 'export const toLocalGlobalMixin = {};',
  'container-mixins/getGlobalMixin': `export const getGlobalMixin = {};
    export const bgr2rgb = (color) => ((color & 255) << 16) + (color & 65280) + ((color >> 16) & 255);`,
  'mask/utils/addMaskBounds': 'export const addMaskBounds = () => {};',
  'mask/utils/addMaskLocalBounds': 'export const addMaskLocalBounds = () => {};',
  // Warnings about the calls of older versions.
  'utils/logging/deprecation': `export const deprecation = () => {};
    export const v8_0_0 = '', v8_21_0 = '', v8_22_0 = '', v8_3_4 = '';`,
  // Canvases and textures for filters.
  'texture/TexturePool':
    'export class TexturePoolClass {} export const TexturePool = { setScreenSize() {}, removeScreen() {} };',
  'texture/CanvasPool':
    'export class CanvasPoolClass {} export const CanvasPool = { setScreenSize() {}, removeScreen() {} };',
};

/** Leaves out what the renderer would bring along although the game never uses it. */
export function unusedParts(): Plugin {
  const ends = Object.keys(parts);
  return {
    name: 'unused-parts',
    apply: 'build',
    load(id) {
      if (!/node_modules\/(pixi\.js|colord)\//.test(id)) return undefined;
      const end = ends.find((each) => id.endsWith(`${each}.mjs`));
      return end && `${parts[end]} export {};`;
    },
  };
}
