/*
 * Paints a framed landscape in layers from the sky to the flowers in front. `scenery` works out
 * its measures from half the width and half the height, builds hills, trees and rays, and hands
 * them in painting order to `framedView`, which clips them and lays the frame on top. Nothing is
 * kept between calls.
 */
import { type Art, art, at, clip, flat, glow, gradient, stroke, times } from '../paint.ts';
import { mix, type Paint, palette, shade, tone } from '../palette.ts';
import { cloud, ellipse, path, poly, rect } from '../shapes.ts';
import { blossom, bush, flower, grass, tree } from './plants.ts';

export interface SceneryOptions {
  /**
   * Its base tone starts the gradient, which has turned into the light tone of `glow` by halfway.
   */
  sky?: Paint;
  /** The colour at the horizon. */
  glow?: Paint;
  /**
   * Colours the nearer hill, the ground and the clearing; the far hill keeps its own green.
   */
  ground?: Paint;
  /** Between the trees and what stands in front; (0, 0) is the middle of the clearing. */
  on?: Art;
}

const frameOf = (width: number, height: number) =>
  rect(-width / 2 + 6, -height / 2 + 6, width - 12, height - 12, 30);

/** A view in a frame of wood; (0, 0) is its middle. */
export function framedView(width: number, height: number, ...content: Art[]): string {
  const frame = frameOf(width, height);
  // Only the content is clipped, so the frame keeps its full width. Its strokes get narrower, 9, 5
  // and 1.4, and each leaves the edges of the one below showing.
  return art(
    clip(frame, ...content),
    stroke(frame, 'timber', 9, 'line'),
    stroke(frame, 'wood', 5, 'base'),
    `<path d="${frame.d}" fill="none" stroke="${palette.wood.light}" stroke-width="1.4" opacity="0.7"/>`,
  );
}

/**
 * A clearing at the edge of a wood, as a framed picture: the place where something stands in a window. (0, 0) is its
 * middle; what stands there has its foot at 0.28 of the height below it.
 */
export function scenery(width: number, height: number, options: SceneryOptions = {}): string {
  // Renamed to `light` because `glow` is already the imported drawing function.
  const { sky = 'sky', glow: light = 'cream', ground = mix('grass', 'leaf', 0.2), on } = options;
  const [w, h] = [width / 2, height / 2];
  const horizon = -h * 0.02;
  // Both ends lie at `top + from`, and y grows downwards, so a positive `from` lowers the sides
  // and a negative one lifts them. The sides run down to `h`, where later layers cover them.
  const hill = (top: number, from: number, to: number, paint: Paint) =>
    flat(
      path(
        `M${-w} ${h}L${-w} ${top + from}C${-w * 0.5} ${top - from} ${w * 0.1} ${top + to} ${w * 0.4} ${top - to * 0.4}C${w * 0.7} ${top - to} ${w} ${top} ${w} ${top + from}L${w} ${h}Z`,
      ),
      paint,
    );
  // The gap between -0.5 and 0.52 leaves the middle free for `on`. The feet step through 0.18,
  // 0.32 and 0.25 of `h`, so the row does not look ruled.
  const trees = [-0.94, -0.72, -0.5, 0.52, 0.74, 0.95].map((x, index) =>
    at(
      x * w,
      horizon + h * (0.2 + 0.07 * ((index * 2) % 3)),
      tree(h * (0.84 + 0.12 * (index % 2)), h * 0.7, {
        crown: index % 2 ? mix('leaf', 'pine', 0.3) : 'leaf',
      }),
    ),
  );
  const rays = times(9, (index) => {
    // Fans out in steps of 19 degrees around straight up: index 0 gives -166, index 4 gives -90
    // and index 8 gives -14.
    const angle = ((index - 4) * 19 - 90) * (Math.PI / 180);
    const end = (turn: number) =>
      [Math.cos(angle + turn) * width, horizon + Math.sin(angle + turn) * width] as [number, number];
    return flat(poly([[0, horizon], end(-0.07), end(0.07)]), light, 'light', 0.3);
  });
  // The order is the depth: `on` covers the trees and the two bushes before it, while the later
  // bushes and flowers may overlap it. It is not moved, so at height 200 a foot at y = 56 falls
  // inside the clearing, which spans 22 to 82.
  return framedView(
    width,
    height,
    gradient(
      frameOf(width, height),
      [
        { at: 0, color: tone(sky).base },
        { at: 0.5, color: tone(light).light },
      ],
      90,
    ),
    rays,
    glow(0, horizon, w * 0.75, light, 0.9, h),
    [
      [-0.56, -0.72, 0.16],
      [0.6, -0.6, 0.2],
    ].map(([x, y, r]) => flat(cloud(x! * w, y! * h, r! * w, r! * w * 0.42, 8), 'milk', 'light', 0.85)),
    hill(horizon - h * 0.04, h * 0.1, h * 0.14, mix('mint', 'grass', 0.5)),
    hill(horizon + h * 0.1, -h * 0.06, h * 0.08, shade(ground, 0.16)),
    trees,
    flat(ellipse(0, h * 1.1, w * 1.35, h * 0.98), ground),
    flat(ellipse(0, h * 0.52, w * 0.6, h * 0.3), shade(ground, 0.16)),
    [-0.86, 0.9].map((x) => at(x * w, h * 0.42, bush(h * 0.6, h * 0.42))),
    on,
    [-0.97, -0.8, 0.8, 0.98].map((x, index) =>
      at(x * w, h * (1.02 - 0.06 * (index % 2)), bush(h * 0.72, h * 0.46, mix('leaf', 'pine', 0.2))),
    ),
    [-0.62, -0.4, 0.42, 0.64].map((x, index) =>
      at(x * w, h * (0.96 - 0.1 * (index % 2)), [
        flower(h * 0.24, blossom(h * 0.06, index % 2 ? 'rose' : 'lemon')),
        at(h * 0.08, 2, grass(h * 0.14)),
      ]),
    ),
  );
}
