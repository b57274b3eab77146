import {
  ExtensionType,
  extensions,
  type GLTextureUploader,
  glUploadImageResource,
  TextureSource,
} from 'pixi.js';
import type { Texture } from '../textures.ts';

const METHOD = 'file';

/** A picture that came as a file. Unpacked it exists only on its way to the graphics card. */
export class FileSource extends TextureSource<ImageBitmap> {
  /** Called when all pictures are there again that the graphics card had lost. */
  static onRestored: () => void = () => {};
  private static missing = 0;

  constructor(private readonly texture: Texture) {
    const { width, height } = texture;
    super({ width, height, alphaMode: 'premultiply-alpha-on-upload' });
    this.uploadMethodId = METHOD;
  }

  /** Hands the unpacked picture over; until there is one the texture is empty. */
  take(): ImageBitmap | null {
    const { image } = this.texture;
    this.texture.image = null;
    if (!image) void this.unpack();
    return image as ImageBitmap | null;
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
  upload(source, glTexture, gl, version) {
    const bitmap = (source as FileSource).take();
    if (bitmap) {
      source.resource = bitmap;
      glUploadImageResource.upload(source, glTexture, gl, version);
      source.resource = null;
      bitmap.close();
      return;
    }
    const { pixelWidth: width, pixelHeight: height } = source;
    const { target, internalFormat, format, type } = glTexture;
    gl.texImage2D(target, 0, internalFormat, width, height, 0, format, type, null);
    Object.assign(glTexture, { width, height });
  },
};

extensions.add(uploader);
