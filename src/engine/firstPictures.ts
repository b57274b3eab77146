import { request } from './request.ts';

export interface OpenedPicture {
  /** As it came. */
  file: Blob;
  bitmap: ImageBitmap;
}

/** The page's first script and the game are built apart. */
const page = globalThis as { firstPictures?: Record<string, Promise<OpenedPicture | undefined> | undefined> };

export async function openPicture(file: Blob): Promise<OpenedPicture> {
  return { file, bitmap: await createImageBitmap(file) };
}

/** Has the browser unpack pictures while the game's scripts are still on their way. */
export function openFirstPictures(addresses: readonly string[]): void {
  const pictures: typeof page.firstPictures = {};
  for (const address of addresses)
    pictures[address] = request('arraybuffer', address)
      .then((file) => openPicture(new Blob([file])))
      .catch(() => undefined);
  page.firstPictures = pictures;
}

/** One that the page has opened, the first time that it is asked for. */
export function takeFirstPicture(url: string): Promise<OpenedPicture | undefined> | undefined {
  const { firstPictures } = page;
  if (!firstPictures) return undefined;
  const { href } = new URL(url, location.href);
  const picture = firstPictures[href];
  firstPictures[href] = undefined;
  return picture;
}
