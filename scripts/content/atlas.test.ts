/*
 * Packs small artificial pictures and compares the frame list, the atlas text and the drawn pixels
 * with one another. The pictures carry only sizes and offsets; a stub supplies their pixels, so no
 * drawing has to be rendered. The second test makes packing fail and reads the message.
 */
import sharp from 'sharp';
import { expect, it } from 'vitest';
import { type AtlasFrame, makeAtlases } from './atlas.ts';
import type { Picture, Pictures } from './pictures.ts';

const picture = (hash: string, width: number, height: number): Picture => ({
  hash,
  file: '',
  x: 10,
  y: 20,
  width,
  height,
  sourceWidth: 100,
  sourceHeight: 80,
});

/** Pictures filled with one value, so that their places can be found again. */
const filled = {
  // All four channels are 200, alpha included, whereas free room in an atlas stays 0.
  pixels: async ({ width, height }: Picture) => ({
    data: Buffer.alloc(width * height * 4, 200),
    width,
    height,
  }),
} as unknown as Pictures;

// The first two frames have the same hash and must share one place, which is why x and y read from
// b_png are expected for a_png too.
it('writes where each trimmed picture lies and how it stands in the whole one', async () => {
  const frames: AtlasFrame[] = [
    { name: 'main-main-a.png', region: 'a_png', picture: picture('1', 30, 40) },
    { name: 'main-buttons-b.png', region: 'b_png', picture: picture('1', 30, 40) },
    { region: 'arm', picture: picture('2', 8, 8) },
  ];
  const [atlas] = await makeAtlases('main', frames, 1, filled);
  const entry =
    /<key>main-buttons-b.png<\/key><dict>.*?textureRect<\/key><string>\{\{(\d+),(\d+)\},\{30,40\}\}/;
  const [, x, y] = entry.exec(atlas!.plist!)!;
  // Its centre lies at (25, 40) of (100, 80), y upwards.
  expect(atlas!.plist).toContain('<string>{-25,0}</string>');
  expect(atlas!.plist).not.toContain('arm');
  // The offset counts from the lower edge: 80 - 20 - 40 = 20.
  expect(atlas!.text).toContain(
    `a_png\n  rotate: false\n  xy: ${x}, ${y}\n  size: 30, 40\n  orig: 100, 80\n  offset: 10, 20\n`,
  );
  expect(atlas!.text).toContain('arm\n');
  expect(atlas!.text).toContain(`\n${atlas!.name}.webp\nsize: `);

  const { data, info } = await sharp(atlas!.image).raw().toBuffer({ resolveWithObject: true });
  const alpha = (px: number, py: number) => data[(py * info.width + px) * 4 + 3];
  // The pixel to the left stays empty because the picture starts at 10 within its source; one
  // starting at 0 would have its edge repeated there.
  expect([alpha(Number(x), Number(y)), alpha(Number(x) - 1, Number(y))]).toEqual([200, 0]);
});

it('goes on over several pages where that is allowed and else names the largest pictures', async () => {
  // The heights are 750, 1000 and 1250. No two fit side by side in 2048, and 1250 + 1000 is too
  // high for one page, so two are needed.
  const frames = [1, 2, 3].map((n) => ({
    region: `big${n}`,
    picture: picture(`${n}`, 1250, 500 + n * 250),
  }));
  const huge = [...frames, { region: 'small', picture: picture('s', 5, 5) }];
  await expect(makeAtlases('main', huge, 1, filled)).rejects.toThrow(
    /needs 2 atlas pages.*: big3 \(1250 × 1250\), big2 /,
  );
  // A side of 2500 exceeds the limit of 2048, so allowing more pages does not help.
  const tall = [{ region: 'tall', picture: picture('t', 10, 2500) }];
  await expect(makeAtlases('main', tall, 3, filled)).rejects.toThrow('tall (10 × 2500)');
});
