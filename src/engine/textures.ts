import { engineHooks } from './hooks.ts';
import { stage } from './stage.ts';

/** A loaded picture. Without a page there is no image, only its size. */
export class Texture {
  /** The link this texture was last looked up by; empty for a plain address. */
  virtualFrameName = '';

  constructor(
    readonly url: string,
    /** Of a file only until the graphics card has it: unpacked it takes thirty times the room. */
    public image: TexImageSource | null,
    readonly width: number,
    readonly height: number,
    /** Unpacked again when the graphics card has lost the picture. */
    readonly file?: Blob,
  ) {}
}

/** The loaded textures by their address. */
class Textures {
  private readonly textures = new Map<string, Texture>();

  add(url: string, image: TexImageSource | null, size = sizeOf(image), file?: Blob): Texture {
    this.release(url);
    const texture = new Texture(url, image, size.width, size.height, file);
    this.textures.set(url, texture);
    return texture;
  }

  get(reference: string, preferredBundles?: readonly string[]): Texture | undefined {
    const url = engineHooks.resolveImage(reference, preferredBundles);
    const texture = url === undefined ? undefined : this.textures.get(url);
    if (texture) texture.virtualFrameName = url === reference ? '' : reference;
    return texture;
  }

  /** Forgets the texture and frees the memory that it takes on the graphics card. */
  release(url: string): void {
    const texture = this.textures.get(url);
    if (!texture) return;
    this.textures.delete(url);
    stage.painter?.releaseTexture(texture);
    if (!texture.file) return;
    (texture.image as ImageBitmap | null)?.close();
    texture.image = null;
  }
}

function sizeOf(image: TexImageSource | null): { width: number; height: number } {
  if (!image) return { width: 0, height: 0 };
  if ('displayWidth' in image) return { width: image.displayWidth, height: image.displayHeight };
  if ('naturalWidth' in image) return { width: image.naturalWidth, height: image.naturalHeight };
  if ('videoWidth' in image) return { width: image.videoWidth, height: image.videoHeight };
  return { width: image.width, height: image.height };
}

export const textures = new Textures();
