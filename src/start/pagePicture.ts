import { textures } from '../engine/textures.ts';

/** Makes an image of the page a texture under its id. */
export async function takePagePicture(id: string): Promise<void> {
  const image = document.getElementById(id) as HTMLImageElement | null;
  if (!image) throw new Error(`No picture ${id} on the page`);
  await image.decode();
  // A file is unpacked beside the game, an image by the game's own thread. Drawings cannot be had as files.
  const { currentSrc } = image;
  const source = currentSrc.startsWith('data:image/webp') ? await (await fetch(currentSrc)).blob() : image;
  textures.add(id, await createImageBitmap(source));
}
