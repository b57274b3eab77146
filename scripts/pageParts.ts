import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import type { Plugin } from 'vite';

const FOLDER = 'res/packed/loading_scene_images/high';

/** The picture that stands in the page itself, small enough to come with it. */
async function loadingPicture(generated: string): Promise<string> {
  const folder = join(generated, FOLDER);
  const name =
    existsSync(folder) && readdirSync(folder).find((file) => file.startsWith('background_mobile_en'));
  if (!name) return '';
  const picture = sharp(join(folder, name)).resize(750, 1334, { fit: 'cover' });
  const data = await picture.png({ palette: true, colours: 24, dither: 0, effort: 10 }).toBuffer();
  return `data:image/png;base64,${data.toString('base64')}`;
}

/** Puts the parts that several pages share in the place of their comments: "frame", which is around every canvas, and "loading", which is seen before the game. */
export function pageParts(pages: string, generated: string): Plugin {
  let picture: Promise<string> | undefined;
  const read = (name: string) => readFileSync(join(pages, `${name}.inc`), 'utf8').trim();
  return {
    name: 'page-parts',
    async transformIndexHtml(html) {
      const page = html.replace('<!-- frame -->', read('frame'));
      if (!page.includes('<!-- loading -->')) return page;
      picture ??= loadingPicture(generated);
      return page.replace('<!-- loading -->', read('loading').replace('PICTURE', await picture));
    },
  };
}
