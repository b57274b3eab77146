import {
  ExtensionType,
  extensions,
  type GLTextureUploader,
  type GlRenderingContext,
  type GlTexture,
  glUploadImageResource,
  type Rectangle,
  TextureSource,
} from 'pixi.js';
import type { Texture } from '../textures.ts';

const METHOD = 'file';

/** So many pixels come to the graphics card with each frame while nothing shows them. */
const PIXELS_AT_ONCE = 2 ** 17;

/** Whoever draws a part scaled reads a little beyond its edges. */
const EDGE = 1;

/**
 * A picture that came as a file. Unpacked it exists only on its way to the graphics card. An atlas takes longer than a
 * frame for that, so first come the parts that are seen, and the others piece by piece.
 */
export class FileSource extends TextureSource<ImageBitmap> {
  /** Called when all pictures are there again that the graphics card had lost. */
  static onRestored: () => void = () => {};
  private static missing = 0;
  /** The graphics card has a part of each. */
  private static readonly onTheirWay = new Set<FileSource>();

  private wanted: { x: number; y: number; width: number; height: number }[] = [];
  /** Lines that are there, from the upper one down. */
  private lines = 0;
  private isThere = false;

  constructor(private readonly texture: Texture) {
    const { width, height } = texture;
    super({ width, height, alphaMode: 'premultiply-alpha-on-upload' });
    this.uploadMethodId = METHOD;
  }

  /** Brings one more piece to the graphics card. False when all are there. */
  static proceed(): boolean {
    for (const source of FileSource.onTheirWay) {
      source.bringLines();
      return true;
    }
    return false;
  }

  /** This part is about to be seen. */
  want({ x, y, width, height }: Rectangle): void {
    if (this.isThere) return;
    const left = Math.max(0, x - EDGE);
    const top = Math.max(0, y - EDGE);
    const right = Math.min(this.pixelWidth, x + width + EDGE);
    const bottom = Math.min(this.pixelHeight, y + height + EDGE);
    this.wanted.push({ x: left, y: top, width: right - left, height: bottom - top });
    if (FileSource.onTheirWay.has(this)) this.emit('update', this);
  }

  private bringLines(): void {
    const { pixelWidth: width, pixelHeight } = this;
    const height = Math.min(Math.ceil(PIXELS_AT_ONCE / width), pixelHeight - this.lines);
    this.wanted.push({ x: 0, y: this.lines, width, height });
    this.lines += height;
    this.emit('update', this);
    if (this.lines === pixelHeight) this.finish();
  }

  /** The picture is there, or no longer wanted. */
  finish(): void {
    FileSource.onTheirWay.delete(this);
    this.isThere = true;
    this.wanted = [];
    (this.texture.image as ImageBitmap | null)?.close();
    this.texture.image = null;
  }

  upload(card: GlTexture, gl: GlRenderingContext, version: 1 | 2): void {
    const bitmap = this.texture.image as ImageBitmap | null;
    const isEmpty = card.width !== this.pixelWidth;
    const isOnItsWay = FileSource.onTheirWay.has(this);
    if (!bitmap) {
      if (isOnItsWay) this.finish();
      if (!isEmpty) return;
      this.makeRoom(card, gl);
      void this.unpack();
    } else if (version === 2 && isEmpty !== isOnItsWay) {
      if (isEmpty) this.makeRoom(card, gl);
      FileSource.onTheirWay.add(this);
      this.bringWanted(card, gl as WebGL2RenderingContext, bitmap);
    } else {
      // The graphics card has lost what it had.
      this.resource = bitmap;
      glUploadImageResource.upload(this, card, gl, version);
      this.resource = null as unknown as ImageBitmap;
      this.finish();
    }
  }

  private makeRoom(card: GlTexture, gl: GlRenderingContext): void {
    const { pixelWidth: width, pixelHeight: height } = this;
    gl.texImage2D(card.target, 0, card.internalFormat, width, height, 0, card.format, card.type, null);
    Object.assign(card, { width, height });
  }

  private bringWanted(card: GlTexture, gl: WebGL2RenderingContext, bitmap: ImageBitmap): void {
    for (const { x, y, width, height } of this.wanted) {
      gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, x);
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, y);
      gl.texSubImage2D(card.target, 0, x, y, width, height, card.format, card.type, bitmap);
    }
    gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, 0);
    gl.pixelStorei(gl.UNPACK_SKIP_ROWS, 0);
    this.wanted = [];
  }

  private async unpack(): Promise<void> {
    FileSource.missing++;
    try {
      this.texture.image = await createImageBitmap(this.texture.file!);
      this.emit('update', this);
      // Nobody wants it any more.
      (this.texture.image as ImageBitmap | null)?.close();
      this.texture.image = null;
    } finally {
      if (--FileSource.missing === 0) FileSource.onRestored();
    }
  }
}

const uploader: GLTextureUploader & { extension: object } = {
  extension: { type: ExtensionType.TextureUploaderWebGL, name: METHOD },
  id: METHOD,
  upload: (source, card, gl, version) => (source as FileSource).upload(card, gl, version as 1 | 2),
};

extensions.add(uploader);
