import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import sharp from 'sharp';
import { build, type HtmlTagDescriptor, type Plugin, type Rolldown } from 'vite';
import type { OperatorSettings } from '../src/boot/config/operator.ts';
import { findPageSigns } from '../src/boot/platform/pageSigns.ts';
import { fillSettings, readHostPage } from './hostPage.ts';

const PACKED = 'res/packed';
/** Whoever plays waits for these files, so the page itself asks for them, beside the scripts. */
export const FIRST_FILES = [
  ...['main', 'game', 'tiles', 'landmarks', 'particle', 'episode_0'].map((bundle) => `${bundle}/high`),
  'fonts',
];

/** What is seen before anything has been fetched comes with the page itself, so it has to be small. */
async function inlinePicture(generated: string, source: string, width: number, height: number) {
  const folder = join(generated, PACKED, 'loading_scene_images/high');
  const file = existsSync(folder) && readdirSync(folder).find((name) => name.startsWith(`${source}-`));
  if (!file) return 'data:,';
  const picture = sharp(join(folder, file)).resize(width, height, { fit: 'cover' });
  const data = await picture.webp({ quality: 60, effort: 6 }).toBuffer();
  return `data:image/webp;base64,${data.toString('base64')}`;
}

/** Where the game on this page looks for its files: an app has them beside the page, unless it is being tried. */
export function findFiles(html: string, { staticUrl }: OperatorSettings): string {
  const page = readHostPage(html);
  const isPackaged = findPageSigns(page?.source ?? '').device && page?.androidStaging === undefined;
  return (!isPackaged && (page?.staticUrl ?? staticUrl)) || './';
}

function listFirstFiles(generated: string, address: string): HtmlTagDescriptor[] {
  const files = FIRST_FILES.flatMap((folder) => {
    const path = join(generated, PACKED, folder);
    return existsSync(path) ? readdirSync(path).map((name) => `${address}${PACKED}/${folder}/${name}`) : [];
  });
  // The letters of other scripts come with their language, and with the list of all; those of the chat with the chat.
  return files
    .filter((file) => !/\/(letters_|name_|strict-)/.test(file))
    .map((href) => ({ tag: 'link', attrs: { rel: 'preload', as: 'fetch', crossorigin: true, href } }));
}

/** The script that watches the others cannot be one of them, and runs where they do not. */
async function inlineScript(file: string): Promise<string> {
  const result = await build({
    configFile: false,
    logLevel: 'warn',
    build: { write: false, target: 'es2015', rolldownOptions: { input: file, output: { format: 'iife' } } },
  });
  const { output } = result as Rolldown.RolldownOutput;
  return `<script>${output[0].code.trim()}</script>`;
}

/**
 * Puts the parts that several pages share in the place of their comments: "style" and "watch", which a page cannot do
 * without and therefore brings along, "portal", which only some channels need, "frame", which is around every canvas,
 * and "loading", which is seen before the game.
 */
export function pageParts(pages: string, generated: string, settings: OperatorSettings): Plugin[] {
  const start = join(pages, '../src/start');
  const scripts = { watch: join(start, 'watchPage.ts'), portal: join(start, 'page/portalPage.ts') };
  const inlineAsked = (html: string, part: keyof typeof scripts) =>
    html.includes(`<!-- ${part} -->`) ? inlineScript(scripts[part]) : '';
  const read = (name: string) => readFileSync(join(pages, `${name}.inc`), 'utf8').trim();
  const pictures = new Map<string, Promise<string>>();
  const inline = (source: string, width: number, height: number) => {
    const picture = pictures.get(source) ?? inlinePicture(generated, source, width, height);
    pictures.set(source, picture);
    return picture;
  };
  return [
    {
      name: 'page-parts',
      transformIndexHtml: {
        // Before the files that the parts name are looked up.
        order: 'pre',
        handler: async (source) => {
          const html = fillSettings(source, settings);
          const parts: Record<string, string> = {
            style: `<style>${readFileSync(join(pages, 'page.css'), 'utf8')}</style>`,
            watch: await inlineAsked(html, 'watch'),
            // The product's own channel leads back from nowhere.
            portal: readHostPage(html)?.source === 'ravave' ? '' : await inlineAsked(html, 'portal'),
            frame: read('frame'),
            loading: read('loading'),
          };
          return html.replace(/<!-- (\w+) -->/g, (comment, name) => parts[name] ?? comment);
        },
      },
    },
    {
      name: 'page-files',
      async transformIndexHtml(html) {
        if (!html.includes('data:,tall')) return html;
        const filled = html
          .replace('data:,tall', await inline('background_mobile_en', 750, 1334))
          .replace('data:,wide', await inline('background', 860, 396));
        return { html: filled, tags: listFirstFiles(generated, findFiles(html, settings)) };
      },
    },
  ];
}
