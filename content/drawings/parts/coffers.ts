/*
 * Draws chests whose body isn't a box, each as SVG art around a foot point at (0, 0) with y
 * growing downwards. `shapedCoffer` fills in defaults, packs everything into one `Look` and hands
 * it to the drawer that `bodies` holds for the form. Basket, pot and drum are profiles of radius
 * and height that `turned`, `girdle` and `mouth` draw; casket and barrel go through `iso` from
 * cells instead. Nothing is sorted by depth, so the order inside each `art` call decides what
 * covers what. `CofferOptions` comes in as a type only, which keeps the mutual import with the
 * chests out of the running program.
 */
import { type Block, corners, FLAT, iso } from '../iso.ts';
import { type Art, art, at, band, body, clip, flat, highlight, stroke, times, tube } from '../paint.ts';
import { type Paint, shade } from '../palette.ts';
import { circle, curve, ellipse, hull, line, num, type Point, path, poly, type Shape } from '../shapes.ts';
import type { CofferOptions } from './chests.ts';
import { eggCrack, eggSide } from './dragons.ts';
import { moving, opening } from './motion.ts';

/** What chests can be made of, apart from a box. All take the same materials, locks and fillings. */
export type CofferBody = 'barrel' | 'basket' | 'pot' | 'egg' | 'shell' | 'casket' | 'drum';

/**
 * Options after the defaults are settled, so that no drawer needs fallbacks of its own for paints
 * and lining.
 */
interface Look extends Required<Pick<CofferOptions, 'paint' | 'lidPaint' | 'lining'>> {
  /**
   * Stays false when the caller wants no metal. A drawer then either leaves the part out or takes
   * a tone of the paint for parts the form can't do without.
   */
  metal: Paint | false;
  /** Art on the body's side; (0, 0) is the middle of its foot. */
  on: Art;
  /**
   * Each drawer places it on its own front, at a height that suits the form.
   */
  lock: Art;
  /**
   * Used by the open forms only; its (0, 0) goes to the middle of the mouth.
   */
  filling: Art;
  isOpen: boolean;
}

/** A thing turned about its axis, by its radius at some heights from the foot upwards. */
type Profile = [radius: number, height: number][];

/**
 * Half an ellipse from the left end of a rim to its right end. The pen must already stand at (-r,
 * -h), since the arc names only where it ends. The sweep flag picks the half: 1 runs over the far
 * side, 0 along the near side.
 */
const rimOf = (r: number, h: number, back = false): string =>
  `A${num(r)} ${num(r * FLAT)} 0 0 ${back ? 1 : 0} ${num(r)} ${num(-h)}`;

/** Outline of something turned: sides through the profile, a round foot and a round rim. */
export function turned(profile: Profile): Shape {
  // Heights count upwards but y counts downwards, hence the minus. The left side climbs from the
  // foot, the rim arc crosses over the back, and the reversed right side comes down again, so the
  // outline is one unbroken round.
  const left = profile.map(([r, h]): Point => [-r, -h]);
  const right = profile.map(([r, h]): Point => [r, -h]).reverse();
  const [[foot], [top, height]] = [profile[0]!, profile.at(-1)!];
  // The widest place need not be at either end: the pot is widest at half its height, with 1.08 r
  // against 0.56 r at the foot and 0.76 r at the rim.
  const widest = Math.max(...profile.map(([r]) => r));
  // The second curve's `M` becomes `L`, or it would start a separate outline. The box is worked
  // out by hand: the far half of the rim adds `top * FLAT` above, the near half of the foot `foot
  // * FLAT` below.
  return {
    d: `${curve(left).d}${rimOf(top, height, true)}${curve(right).d.replace('M', 'L')}A${num(foot)} ${num(foot * FLAT)} 0 0 1 ${num(-foot)} 0Z`,
    x: -widest,
    y: -height - top * FLAT,
    w: widest * 2,
    h: height + (top + foot) * FLAT,
  };
}

/**
 * Radius at a height, on the straight line between the two profile points around it. For the pot's
 * girdle at 0.89 h these are 0.86 r at 0.82 h and 0.76 r at 0.9 h, which gives 0.86 r - 0.1 r *
 * 0.07 / 0.08 = 0.7725 r.
 */
const radiusAt = (profile: Profile, height: number): number => {
  // At least 1, because the point before it is read too. A height above the last point finds
  // nothing (-1) and falls back to the lowest stretch, so heights should stay within the profile.
  const index = Math.max(
    1,
    profile.findIndex(([, h]) => h >= height),
  );
  const [[r0, h0], [r1, h1]] = [profile[index - 1]!, profile[index]!];
  // The `|| 1` avoids a division by zero where two points share one height.
  return r0 + ((r1 - r0) * (height - h0)) / (h1 - h0 || 1);
};

/** A band around something turned, at that height. */
export function girdle(profile: Profile, height: number, paint: Paint, width = 8): string {
  // Only the near half of the ring is drawn, from left to right; the far half would lie behind the
  // body.
  const r = radiusAt(profile, height);
  const way = path(`M${num(-r)} ${num(-height)}`);
  const shape = { ...way, d: `${way.d}${rimOf(r, height)}` };
  return band(shape, paint, width);
}

/** The front edge of a round mouth. */
const roundOpening = (r: number, height: number): string =>
  opening(
    ...Array.from({ length: 9 }, (_, index): Point => {
      // Half a turn in eight steps, from the left end over the nearest point to the right end:
      // index 0 gives (-r, -height), index 4 gives (0, -height + r * FLAT).
      const angle = (index / 8) * Math.PI;
      return [-Math.cos(angle) * r, -height + Math.sin(angle) * r * FLAT];
    }),
  );

/** The mouth of something turned, with what looks out of it. */
function mouth(r: number, height: number, { lining, filling }: Look): string {
  // Room on both sides, so that a filling may spread 60 beyond the rim before it is cut.
  const wide = r + 60;
  const above = path(`M${num(-wide)} ${num(-height - 240)}L${num(wide)} ${num(-height - 240)}`);
  // The space in which the filling may show: all that is above the rim, up to 240, and the near
  // half of the mouth below it. The filling thus vanishes behind the front edge although it is
  // drawn after the body.
  const free = {
    ...above,
    d: `${above.d}L${num(wide)} ${num(-height)}L${num(r)} ${num(-height)}A${num(r)} ${num(r * FLAT)} 0 0 1 ${num(-r)} ${num(-height)}L${num(-wide)} ${num(-height)}Z`,
  };
  return art(
    flat(ellipse(0, -height, r, r * FLAT), lining, 'line'),
    flat(ellipse(0, -height + r * 0.1, r * 0.86, r * FLAT * 0.8), lining, 'dark', 0.6),
    clip(free, at(0, -height, filling)),
  );
}

/** A round lid that leans against the back of its vessel. */
const leaning = (r: number, height: number, paint: Paint, rim: Paint, knob: Art): string =>
  moving(
    'lid',
    at(
      r * 0.5,
      -height - r * 0.42,
      [
        knob,
        body(ellipse(0, 0, r * 0.98, r * 0.72), rim),
        body(ellipse(-r * 0.05, r * 0.04, r * 0.8, r * 0.56), shade(paint, -0.2), { line: 2.6 }),
      ],
      {
        rotate: 34,
      },
    ),
    [r * 0.5, -height],
  );

/**
 * Radius and height in pixels for a foot given in cells. A block with w 1, d 0.7 and h 50 gets r =
 * 1.7 * 41 = 69.7 and a height of 50 + 0.7 * 58 = 90.6, so a deeper foot also makes the vessel
 * taller.
 */
const sizeOf = ({ w, d, h }: Block) => ({ r: (w + d) * 41, h: h + d * 58 });

/**
 * Closed, it has two flaps that meet in the middle; open, it shows the mouth and no lid at all.
 * The girdle comes after either of them and covers the seam at the rim, and the handle passes in
 * front of the filling.
 */
function basket(block: Block, look: Look): string {
  const { paint, lidPaint, metal, on, lock, isOpen } = look;
  const { r, h: tall } = sizeOf(block);
  const h = tall * 0.78;
  const profile: Profile = [
    [r * 0.72, 0],
    [r * 0.92, h * 0.5],
    [r * 1.02, h],
  ];
  const handle: Point[] = [
    [-r * 0.96, -h],
    [-r * 0.8, -h - r * 1.0],
    [0, -h - r * 1.36],
    [r * 0.8, -h - r * 1.0],
    [r * 0.96, -h],
  ];
  // Half a lid, cut along the line from the back of the rim to the front. The sweep flag changes
  // with the side so that both halves bulge outwards, and the radius of 1.05 r lets them stand out
  // over the rim.
  const flap = (side: 1 | -1) =>
    body(
      path(
        `M0 ${num(-h - r * FLAT)}L0 ${num(-h + r * FLAT)}A${num(r * 1.05)} ${num(r * 1.05 * FLAT)} 0 0 ${side < 0 ? 1 : 0} ${num(side * r * 1.05)} ${num(-h)}A${num(r * 1.05)} ${num(r * 1.05 * FLAT)} 0 0 ${side < 0 ? 1 : 0} 0 ${num(-h - r * FLAT)}Z`,
      ),
      side < 0 ? shade(lidPaint, 0.08) : lidPaint,
      { depth: 4 },
    );
  return art(
    body(turned(profile), paint, { on }),
    isOpen ? mouth(r * 0.96, h, look) : moving('lid', art(flap(-1), flap(1)), [0, -h]),
    girdle(profile, h * 0.98, metal || paint, 12),
    tube(handle, metal || paint, 9),
    at(0, -h * 0.72 + r * 0.5, lock),
    roundOpening(r * 0.96, h),
  );
}

function pot(block: Block, look: Look): string {
  const { paint, lidPaint, metal, on, lock, isOpen } = look;
  const { r, h } = sizeOf(block);
  const profile: Profile = [
    [r * 0.56, 0],
    [r * 0.98, h * 0.24],
    [r * 1.08, h * 0.5],
    [r * 0.86, h * 0.82],
    [r * 0.76, h * 0.9],
  ];
  // Feet, handles and girdle are drawn even without metal, then in a darker tone of the pot
  // itself.
  const trim = metal || shade(paint, -0.2);
  const knob = at(0, -r * 0.5, body(circle(0, 0, r * 0.17), trim, { gloss: true }));
  // Feet and handles come before the body, which hides where they join it. The handles are stroked
  // twice, wide and then narrow, so that the wide stroke remains as their outline. The leaning lid
  // comes first of all, since it stands behind the pot.
  return art(
    isOpen && leaning(r * 0.8, h * 0.9, lidPaint, trim, ''),
    [-1, 0, 1].map((side) =>
      body(ellipse(side * r * 0.5, side ? 3 : r * 0.3, r * 0.14, r * 0.2), trim, { line: 3 }),
    ),
    [-1, 1].map((side) => stroke(ellipse(side * r * 1.1, -h * 0.64, r * 0.17, r * 0.2), trim, 9)),
    [-1, 1].map((side) => stroke(ellipse(side * r * 1.1, -h * 0.64, r * 0.17, r * 0.2), trim, 4.6, 'base')),
    body(turned(profile), paint, { on }),
    isOpen && mouth(r * 0.78, h * 0.9, look),
    girdle(profile, h * 0.89, trim, 12),
    !isOpen &&
      moving(
        'lid',
        at(0, -h * 0.92, [
          body(
            path(
              `M${num(-r * 0.82)} 0C${num(-r * 0.7)} ${num(-r * 0.62)} ${num(r * 0.7)} ${num(-r * 0.62)} ${num(r * 0.82)} 0A${num(r * 0.82)} ${num(r * 0.82 * FLAT)} 0 0 1 ${num(-r * 0.82)} 0Z`,
            ),
            lidPaint,
          ),
          knob,
        ]),
        [0, -h * 0.9],
      ),
    at(0, -h * 0.6 + r * 0.56, lock),
    roundOpening(r * 0.78, h * 0.9),
  );
}

/** A round box with a high lid. */
function drum(block: Block, look: Look): string {
  const { paint, lidPaint, metal, on, lock, isOpen } = look;
  const { r, h: tall } = sizeOf(block);
  const h = tall * 0.84;
  const profile: Profile = [
    [r * 0.94, 0],
    [r * 0.94, h],
  ];
  // Counted from the lid's own foot. Closed, that foot sits at 0.8 h, so the lid overlaps the body
  // by 0.2 h and ends at 1.08 h; the ellipse `top` has to keep the same 0.28 h to close it.
  const cover: Profile = [
    [r * 1.03, 0],
    [r * 1.03, h * 0.28],
  ];
  const top = ellipse(0, -h * 0.28, r * 1.03, r * 1.03 * FLAT);
  return art(
    isOpen && leaning(r, h * 0.8, lidPaint, metal || lidPaint, ''),
    body(turned(profile), paint, { on }),
    metal && girdle(profile, 5, metal, 8),
    isOpen
      ? [mouth(r * 0.94, h, look), girdle(profile, h, metal || paint, 9)]
      : moving(
          'lid',
          at(0, -h * 0.8, [
            body(turned(cover), lidPaint),
            body(top, shade(lidPaint, 0.2), { depth: 4 }),
            metal && girdle(cover, 3, metal, 7),
          ]),
          [0, -h * 0.8],
        ),
    at(0, -h * 0.62 + r * 0.54, lock),
    roundOpening(r * 0.98, h * (isOpen ? 1 : 0.8)),
  );
}

/**
 * Its size follows from the foot alone; the block's height has no effect.
 */
function egg(block: Block, look: Look): string {
  const { paint, lidPaint, metal, on, lock, isOpen } = look;
  const r = sizeOf(block).r * 0.94;
  const h = r * 2.45;
  const cut = r * 1.05;
  const trim = metal || shade(paint, -0.2);
  // Crack and sides are counted from the level of the crack, so they are raised by `cut` to set
  // the egg on the ground.
  const lift = (points: Point[]) => points.map(([x, y]): Point => [x, y - cut]);
  const jag = lift(eggCrack(r));
  // Both halves use the same jagged points and therefore fit without a gap. The upper one takes
  // them in reverse, because its side ends where the crack ends.
  const below = poly([...lift(eggSide(r, 90, 270)), ...jag], 1);
  const above = poly([...lift(eggSide(r, -90, 90)), ...[...jag].reverse()], 1);
  const edge = line([-r, -cut], ...jag, [r, -cut]);
  // Without metal there is no cup. It is drawn before the shell, which then seems to stand in it.
  const cup =
    metal &&
    body(
      turned([
        [r * 0.62, -5],
        [r * 0.46, 5],
        [r * 0.7, 15],
      ]),
      metal,
      { line: 3 },
    );
  // Kept as two pieces: the open egg draws both after the filling, so that the shell hides its
  // foot, while the closed one takes only the band from here, to lay it over the seam once the
  // upper half is in place.
  const lower = [body(below, paint, { on }), band(edge, trim, 9)];
  if (isOpen)
    return art(
      moving('lid', at(r * 0.95, -cut * 0.3, [body(above, lidPaint, { on })], { rotate: 42 }), [r, -cut]),
      cup,
      flat(ellipse(0, -cut, r * 0.97, r * 0.34), look.lining, 'line'),
      at(0, -cut, look.filling),
      lower,
      at(0, -cut + r * 0.34, lock),
      opening([-r, -cut], ...jag, [r, -cut]),
    );
  return art(
    cup,
    body(below, paint, { on }),
    moving(
      'lid',
      [
        body(above, lidPaint, { on }),
        highlight(
          [
            [-r * 0.58, -h * 0.56],
            [-r * 0.34, -h * 0.78],
          ],
          6,
        ),
      ],
      [0, -cut],
    ),
    lower.slice(1),
    at(0, -cut + r * 0.34, lock),
    opening([-r, -cut], ...jag, [r, -cut]),
  );
}

/** Two valves of a giant shell, their hinge at the back. */
function shell(block: Block, look: Look): string {
  const { paint, lidPaint, metal, on, lock, isOpen } = look;
  const { r: size, h } = sizeOf(block);
  const r = size * 1.2;
  const ribs = 7;
  const trim = metal || shade(paint, 0.3);
  /** A fan with a scalloped edge that opens towards `way`: -1 is up, 1 down. */
  const fan = (wide: number, tall: number, way: 1 | -1): Shape => {
    const edge = Array.from({ length: ribs + 1 }, (_, index): Point => {
      const angle = (index / ribs) * Math.PI;
      return [-Math.cos(angle) * wide, way * (Math.sin(angle) * 0.78 + 0.22) * tall];
    });
    // `edge` holds one point more than there are ribs, and `slice(1)` makes `edge[index]` the
    // point before. A radius of 0.56 of the distance is just over the half that an arc needs to
    // span it: 28 for points 50 apart, almost a half circle.
    const bulges = edge.slice(1).map(([x, y], index) => {
      const [px, py] = edge[index]!;
      const radius = Math.hypot(x - px, y - py) * 0.56;
      return `A${num(radius)} ${num(radius)} 0 0 ${way < 0 ? 1 : 0} ${num(x)} ${num(y)}`;
    });
    const [x, y] = edge[0]!;
    return {
      d: `M${num(-wide * 0.3)} 0L${num(x)} ${num(y)}${bulges.join('')}L${num(wide * 0.3)} 0Z`,
      x: -wide,
      y: way < 0 ? -tall * 1.1 : 0,
      w: wide * 2,
      h: tall * 1.1,
    };
  };
  // The lines end in the notches between the scallops, as they use the same angles and formula as
  // the fan's edge. `wide` and `tall` must therefore be those of the fan they lie on.
  const grooves = (wide: number, tall: number, way: 1 | -1, color: Paint) =>
    times(ribs - 1, (index) => {
      const angle = ((index + 1) / ribs) * Math.PI;
      return stroke(
        line(
          [-Math.cos(angle) * wide * 0.24, 0],
          [-Math.cos(angle) * wide, way * (Math.sin(angle) * 0.78 + 0.22) * tall],
        ),
        color,
        3,
        'dark',
      );
    });
  // The near edge of the dish sags between its corners at -0.34 h: control points 0.42 r lower
  // bring its middle down by 0.75 * 0.42 r = 0.315 r. The clip around the filling repeats this
  // curve, so change both together.
  const dish = path(
    `M${num(-r)} ${num(-h * 0.34)}C${num(-r * 0.9)} ${num(h * 0.1)} ${num(-r * 0.4)} ${num(r * 0.32)} 0 ${num(r * 0.32)}C${num(r * 0.4)} ${num(r * 0.32)} ${num(r * 0.9)} ${num(h * 0.1)} ${num(r)} ${num(-h * 0.34)}C${num(r * 0.6)} ${num(-h * 0.34 + r * 0.42)} ${num(-r * 0.6)} ${num(-h * 0.34 + r * 0.42)} ${num(-r)} ${num(-h * 0.34)}Z`,
  );
  const lower = body(dish, paint, {
    on: [
      times(6, (index) =>
        stroke(
          curve([
            [(index - 2.5) * r * 0.36, -h * 0.3 + r * 0.36],
            [(index - 2.5) * r * 0.24, r * 0.4],
          ]),
          paint,
          3,
          'dark',
        ),
      ),
      on,
    ],
  });
  if (isOpen)
    return art(
      moving(
        'lid',
        at(0, -h * 0.42, [
          body(fan(r * 1.04, r * 1.2, -1), lidPaint),
          at(
            0,
            -3,
            body(fan(r * 0.88, r * 1.02, -1), look.lining, {
              line: 2.6,
              on: grooves(r * 0.88, r * 1.02, -1, look.lining),
            }),
          ),
        ]),
        [0, -h * 0.42],
      ),
      flat(ellipse(0, -h * 0.34, r * 0.98, r * 0.34), look.lining, 'dark'),
      clip(
        path(
          `M${-r * 1.4} ${-h - 240}L${r * 1.4} ${-h - 240}L${r * 1.4} ${-h * 0.34}L${r} ${-h * 0.34}C${r * 0.6} ${-h * 0.34 + r * 0.42} ${-r * 0.6} ${-h * 0.34 + r * 0.42} ${-r} ${-h * 0.34}L${-r * 1.4} ${-h * 0.34}Z`,
        ),
        at(0, -h * 0.3, look.filling),
      ),
      lower,
      at(0, -h * 0.1 + r * 0.2, lock),
      roundOpening(r * 0.98, h * 0.34),
    );
  // The closed lid hangs down from here. Its length of 0.68 h + 0.3 r takes it to about -0.34 h +
  // 0.3 r, close to the middle of the dish's near edge.
  const top = -h * 1.02;
  return art(
    lower,
    moving(
      'lid',
      at(0, top, [
        body(fan(r * 1.06, h * 0.68 + r * 0.3, 1), lidPaint, {
          on: [grooves(r * 1.06, h * 0.68 + r * 0.3, 1, lidPaint), on],
        }),
        body(ellipse(0, 0, r * 0.36, r * 0.15), trim, { line: 3 }),
      ]),
      [0, top],
    ),
    at(0, -h * 0.2 + r * 0.12, lock),
    roundOpening(r * 0.98, h * 0.34),
  );
}

/** Anything with straight walls on a foot of any form, given by its corners in cells, clockwise from the far left. */
export function prism(
  foot: Point[],
  z: number,
  height: number,
  paint: Paint,
  on?: (width: number, height: number) => Art,
): string {
  const low = foot.map(([u, v]) => iso(u, v, z));
  const top = foot.map(([u, v]) => iso(u, v, z + height));
  const walls = foot.map((_, index) => {
    const next = (index + 1) % foot.length;
    // placeholder
    const [a, b] = [low[index]!, low[next]!];
    // Walls that look away from the viewer run to the right on the screen.
    if (b[0] >= a[0]) return '';
    const side = poly([top[next]!, top[index]!, a, b], 1);
    // Positive where the wall's right end is lower on the screen. The check above makes sure that
    // `a` lies to the right of `b`, so this never divides by zero.
    const slope = (a[1] - b[1]) / (a[0] - b[0]);
    // Width on the screen against true length at 100 pixels a cell. The matrix squeezes and slants
    // the art by these while heights stay: a wall 100 long, with ends 80 apart and 40 different in
    // height, gets 0.8 and 0.4.
    const [wide, long] = [
      a[0] - b[0],
      Math.hypot(foot[next]![0] - foot[index]![0], foot[next]![1] - foot[index]![1]) * 100,
    ];
    const lit = slope > 0.12 ? 0.1 : slope > -0.12 ? 0 : -0.16;
    return art(
      body(side, shade(paint, lit), { line: 2.8, depth: 3 }),
      on &&
        clip(
          side,
          `<g transform="matrix(${(wide / long).toFixed(3)} ${((a[1] - b[1]) / long).toFixed(3)} 0 1 ${num((a[0] + b[0]) / 2)} ${num((a[1] + b[1]) / 2)})">${art(on(long, height))}</g>`,
        ),
      on && stroke(side, paint, 2.8),
    );
  });
  return art(
    walls,
    body(poly(top, 2), shade(paint, 0.22), { line: 3, depth: 3 }),
    stroke(hull([...low, ...top]), paint, 3.5),
  );
}

/** A long one, narrower at head and feet. */
function casket(block: Block, look: Look): string {
  const { u = 0, v = 0, w, d, h, z = 0 } = block;
  const { paint, lidPaint, metal, on, lock, isOpen } = look;
  // Corners in the order `prism` needs, widest at 0.3 of the way from the middle to the left end.
  // `grow` moves the walls out, in cells: 0.035 lets the lid's trim stand out, -0.03 draws its
  // upper part in.
  const form = (grow: number): Point[] => {
    const [a, b] = [w * 0.62 + grow, d / 2 + grow];
    return [
      [-a, -b * 0.6],
      [-a * 0.3, -b],
      [a, -b * 0.52],
      [a, b * 0.52],
      [-a * 0.3, b],
      [-a, b * 0.6],
    ].map(([x, y]): Point => [u + x!, v + y!]);
  };
  const tall = h * 0.8;
  const trim = metal || shade(paint, -0.2);
  const rim = form(0.01).map(([x, y]) => iso(x, y, z + tall));
  const cover = (lift: number) =>
    art(
      prism(form(0.035), z + tall + lift, 9, trim),
      prism(form(-0.03), z + tall + 9 + lift, h * 0.34, lidPaint),
    );
  const front = corners(block).foot;
  const place: Point = [(front.left[0] + front.front[0]) / 2, (front.left[1] + front.front[1]) / 2];
  // `prism` closes its own top, so the open casket lays the lining over it to look hollow. The
  // front edge takes corners 5, 4, 3 and 2, which run from left to right.
  return art(
    isOpen && moving('lid', at(26, -34, cover(0), { rotate: -4 }), iso(u, v - d / 2, z + tall)),
    prism(form(0), z, tall, paint, () => on),
    isOpen
      ? [
          flat(poly(rim), look.lining, 'line'),
          at(...iso(u, v, z + tall), look.filling),
          band(poly(rim), trim, 6),
        ]
      : moving('lid', cover(0), iso(u, v - d / 2, z + tall)),
    at(place[0], place[1] - tall * 0.86, lock),
    opening(rim[5]!, rim[4]!, rim[3]!, rim[2]!),
  );
}

/** A cask on its side. */
function barrel(block: Block, look: Look): string {
  const { u = 0, v = 0, w, d, h, z = 0 } = block;
  const { paint, lidPaint, metal, on, lock, isOpen } = look;
  // In cells, while `h` is in pixels: with d 0.7 and h 50 the depth decides (0.392 against 0.33),
  // with h 70 the height does (0.462).
  const r = Math.max(d * 0.56, h * 0.0066);
  // Height of the axis. With r 0.5 it lies 52 above `z`, which leaves the belly, 50 in radius, 2
  // above it.
  const middle = z + r * 92 + 6;
  const stations = [-0.5, -0.3, 0, 0.3, 0.5];
  const trim = metal || shade(paint, -0.25);
  // The belly: the full r in the middle, about 0.92 r at 0.3 and 0.8 r at the ends.
  const wide = (station: number) => r * (0.8 + 0.2 * Math.cos(station * Math.PI));
  // A point on the surface. Angle 0 is the near side, 90 the top, 180 the far side and -90 the
  // bottom; `station` runs along the axis. Heights are multiplied by 100 because `iso` takes them
  // in pixels.
  const place = (station: number, angle: number, part = 1): Point => {
    const turn = (angle * Math.PI) / 180;
    return iso(
      u + station * w * 1.08,
      v + Math.cos(turn) * wide(station) * part,
      middle + Math.sin(turn) * wide(station) * 100 * part,
    );
  };
  const ring = (station: number, from: number, to: number, part = 1) =>
    Array.from({ length: 19 }, (_, index) => place(station, from + ((to - from) * index) / 18, part));
  const part = (from: number, to: number) => hull(stations.flatMap((station) => ring(station, from, to)));
  const staves = (angles: number[], color: Paint) =>
    angles.map((angle) =>
      stroke(curve(stations.map((station) => place(station, angle))), color, 2.6, 'line', 0.55),
    );
  const hoop = (station: number, from: number, to: number) => {
    const way = curve(ring(station, from, to));
    return art(band(way, trim, 9));
  };
  const head = poly(ring(0.5, 0, 360), 1);
  const cradle = [-0.34, 0.36].map((station) => {
    const [x, y] = iso(u + station * w, v + r * 0.5, z);
    return body(
      poly(
        [
          [x - 20, y + 4],
          [x - 14, y - 12],
          [x + 14, y - 8],
          [x + 20, y + 8],
        ],
        4,
      ),
      shade(trim, -0.1),
      { line: 3 },
    );
  });
  const mouthShape = poly(
    [
      ...stations.map((station) => place(station, 0)),
      ...[...stations].reverse().map((station) => place(station, 180)),
    ],
    2,
  );
  // The visible end, whole or only the half between two angles, so that an open barrel can share
  // it between lid and body.
  const end = (from: number, to: number, color: Paint) =>
    art(
      clip(
        hull(ring(0.5, from, to)),
        body(head, shade(color, -0.1), {
          line: 0,
          depth: 3,
          on: [-0.5, 0, 0.5].map((x) => {
            // 0.54 w is station 0.5 times the 1.08 in `place`, so the lines lie on the head
            // itself.
            const [cx, cy] = iso(u + w * 0.54, v + x * r, middle);
            return stroke(line([cx, cy - 80], [cx, cy + 80]), color, 2.4, 'line', 0.5);
          }),
        }),
      ),
      hoop(0.5, from, to),
    );
  // The closed lid is the whole barrel once more in its own paint, cut down to the angles from 18
  // to 150, so its curve matches the body under it.
  if (!isOpen)
    return art(
      cradle,
      body(part(0, 360), paint, { on: [staves([-24, 4, 32, 60, 88, 116], paint), on] }),
      moving(
        'lid',
        clip(part(18, 150), body(part(0, 360), lidPaint, { on: staves([32, 60, 88, 116], lidPaint) })),
        place(0, 150),
      ),
      hoop(-0.5, -50, 140),
      hoop(-0.24, -50, 140),
      hoop(0.24, -50, 140),
      stroke(curve(stations.map((station) => place(station, 18))), trim, 5),
      end(0, 360, paint),
      at(...place(0, 12), lock),
      opening(...stations.map((station) => place(station, 0))),
    );
  const [dx, dy] = iso(0, -r * 0.5, 0);
  return art(
    moving(
      'lid',
      at(
        dx * 1.1,
        dy - r * 60,
        [
          body(part(0, 180), shade(lidPaint, -0.1), { on: staves([40, 80, 120], lidPaint) }),
          hoop(-0.24, 0, 160),
          hoop(0.24, 0, 160),
          end(0, 180, lidPaint),
        ],
        { rotate: -3 },
      ),
      place(0, 180),
    ),
    cradle,
    flat(mouthShape, look.lining, 'line'),
    clip(
      hull([
        ...stations.map((station) => place(station, 0)),
        ...ring(0.5, 0, 180).slice(-1),
        [-200, -300],
        [200, -300],
        place(-0.5, 180),
      ]),
      at(...iso(u, v, middle), look.filling),
    ),
    body(part(-180, 0), paint, {
      on: [staves([-24, -50], paint), on, flat(mouthShape, look.lining, 'line', 0)],
    }),
    flat(mouthShape, look.lining, 'line'),
    at(...iso(u, v, middle), look.filling),
    hoop(-0.24, -60, 0),
    hoop(0.24, -60, 0),
    end(-180, 0, paint),
    band(mouthShape, trim, 6),
    at(...place(0, -4), lock),
    opening(...stations.map((station) => place(station, 0))),
  );
}

/**
 * The `Record` type demands a drawer for each name in `CofferBody`, so a new form won't compile
 * until it is entered here.
 */
const bodies: Record<CofferBody, (block: Block, look: Look) => string> = {
  barrel,
  basket,
  pot,
  egg,
  shell,
  casket,
  drum,
};

/** A chest with a body of its own, on a foot as large as that of the box. */
export function shapedCoffer(form: CofferBody, block: Block, options: CofferOptions): string {
  // Of the lids only 'open' makes a difference; every other value gives the closed form. `metal:
  // false` survives, as defaults replace only undefined, and `straps` and `rise` are not read.
  const {
    paint = 'wood',
    metal = 'gold',
    lidPaint = paint,
    lining = 'berry',
    lid,
    surface,
    lock,
    filling,
  } = options;
  const { r, h } = sizeOf(block);
  // Without a `surface` the body stays plain; the planks of the box are no default here. The width
  // of 2.4 r is that of the shell's dish, 1.2 r to each side.
  const on = surface?.(paint, r * 2.4, h * 1.6);
  return bodies[form](block, {
    paint,
    metal,
    lidPaint,
    lining,
    on: on && at(0, r * 0.6, on),
    lock,
    filling,
    isOpen: lid === 'open',
  });
}
