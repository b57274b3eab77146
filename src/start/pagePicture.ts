import { textures } from '../engine/textures.ts';

/** Makes an image of the page a texture under its id. */
export async function takePagePicture(id: string): Promise<void> {
  const image = document.getElementById(id) as HTMLImageElement | null;
  if (!image) throw new Error(`No picture ${id} on the page`);
  await image.decode();
  textures.add(id, await createImageBitmap(image));
}
