/*
 * Loads a picture from the web and turns each of its frames into a sprite frame. Calls for the
 * same address share one promise, also while it is still loading.
 */
import { SpriteFrame } from '../../engine/frames.ts';
import { textures } from '../../engine/textures.ts';

const known = new Map<string, Promise<SpriteFrame[]>>();

/** The frames of a moving picture on the web, as far as the browser can take it apart; else the first one. */
export function loadAnimation(address: string): Promise<SpriteFrame[]> {
  let frames = known.get(address);
  if (!frames) {
    frames = readFrames(address);
    known.set(address, frames);
    // A failed load is forgotten, so the next call tries again; the caller still gets the
    // rejection.
    frames.catch(() => known.delete(address));
  }
  return frames;
}

async function readFrames(address: string): Promise<SpriteFrame[]> {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`No picture: ${response.status}`);
  const images = await takeApart(await response.blob());
  return images.map((image, index) => {
    const { width, height } = image;
    // The index keeps the frames of one address apart among the textures.
    const name = `${address}#${index}`;
    return new SpriteFrame(name, textures.add(name, image), { x: 0, y: 0, width, height });
  });
}

async function takeApart(file: Blob): Promise<ImageBitmap[]> {
  // Without a decoder the browser makes one still image.
  if (!('ImageDecoder' in globalThis)) return [await createImageBitmap(file)];
  const decoder = new ImageDecoder({ data: await file.arrayBuffer(), type: 'image/gif' });
  await decoder.tracks.ready;
  const count = decoder.tracks.selectedTrack?.frameCount ?? 1;
  const images: ImageBitmap[] = [];
  for (let frameIndex = 0; frameIndex < count; frameIndex++) {
    const { image } = await decoder.decode({ frameIndex });
    images.push(await createImageBitmap(image));
    // The bitmap is a copy, so the decoded frame can give up its memory at once.
    image.close();
  }
  decoder.close();
  return images;
}
