import * as k from '../../kit.ts';

const { at, body, flat, path, shadow, stroke, tube } = k;

/** The plot of every building. */
export const ground = k.art(shadow({ w: 1.6, d: 1.6 }), k.plot(1.6, 'stone', 'straw'));
/** Stands on the plot. */
export const on = (u: number, v: number, ...what: k.Art[]) => at(...k.iso(u, v, 12), what);

/** Woven hat `w` wide; (0, 0) is the middle of its brim. */
export const strawHat = (w: number, ribbon: k.Paint = 'red', on?: k.Art): string => {
  const s = w / 100;
  const p = (d: string) => path(d.replace(/-?\d+(\.\d+)?/g, (value) => k.num(Number(value) * s)));
  return k.art(
    body(k.ellipse(0, 0, w / 2, w * 0.15), 'straw', {
      on: [0.84, 0.66].map((part) =>
        stroke(k.ellipse(0, 0, (w / 2) * part, w * 0.15 * part), 'straw', 2.6, 'dark', 0.8),
      ),
    }),
    body(p('M-28 0C-29 -30 -14 -35 0 -35C14 -35 29 -30 28 0C14 8 -14 8 -28 0Z'), 'straw', {
      on: [
        k.times(3, (index) =>
          stroke(
            p(`M-30 ${-20 - index * 8}C-12 ${-13 - index * 8} 12 ${-13 - index * 8} 30 ${-20 - index * 8}`),
            'straw',
            2.4,
            'dark',
          ),
        ),
        flat(p('M-32 -12C-14 -4 14 -4 32 -12L32 2C14 10 -14 10 -32 2Z'), ribbon),
        stroke(p('M-32 -12C-14 -4 14 -4 32 -12'), ribbon, 2.6),
      ],
    }),
    on,
  );
};

/** Three tines upwards; the handle's end is at (0, 0). */
export const pitchfork = (length = 100, metal: k.Paint = 'iron'): string => {
  const top = -length;
  const neck = -length * 0.7;
  return k.art(
    tube(k.line([0, 0], [0, neck]), 'wood', 7),
    tube(
      path(`M-15 ${top}C-17 ${neck - 2} -10 ${neck} 0 ${neck}C10 ${neck} 17 ${neck - 2} 15 ${top}`),
      metal,
      4.6,
      2.6,
    ),
    tube(k.line([0, neck], [0, top - 2]), metal, 4.6, 2.6),
    body(k.rect(-5.5, neck - 4, 11, 12, 3), 'gold', { line: 2.4 }),
  );
};

/** Trousers with a bib over a shirt, for a person whose shoulders are 82 high and 28 to either side. */
export const dungarees = (cloth: k.Paint, shirt: k.Paint): k.Art => [
  k.feet(18, 15, 'timber'),
  body(path('M-35 -48L35 -48L36 -12C26 -5 10 -6 4 -9L0 -24L-4 -9C-10 -6 -26 -5 -36 -12Z'), cloth, {
    on: [stroke(path('M-38 -16L-4 -12M38 -16L4 -12'), cloth, 3, 'light')],
  }),
  body(path('M-27 -84C-46 -66 -46 -48 -38 -38C-14 -32 14 -32 38 -38C46 -48 46 -66 27 -84Z'), shirt, {
    on: [
      [-32, -16, 0, 16, 32].map((x) => stroke(k.line([x, -90], [x, -30]), 'cream', 3.4, 'base', 0.75)),
      [-74, -60, -46].map((y) => stroke(k.line([-50, y], [50, y]), 'cream', 3.4, 'base', 0.75)),
    ],
  }),
  [-1, 1].map((side) => tube(k.line([side * 17, -64], [side * 22, -82]), cloth, 7, 2.6)),
  body(path('M-21 -68L21 -68L27 -36C10 -30 -10 -30 -27 -36Z'), cloth, {
    on: stroke(path('M-11 -56L11 -56L10 -42L-10 -42Z'), cloth, 2.6, 'dark'),
  }),
  [-17, 17].map((x) => body(k.circle(x, -63, 4), 'gold', { line: 2.2 })),
];

/** Jar of clear glass on the ground at (0, 0), with what is in it; a cloth is tied over it. */
export const glassJar = (w: number, h: number, content: k.Art, lid: k.Art): string =>
  k.art(
    body(k.rect(-w / 2, -h, w, h + w * 0.1, w * 0.24), 'ice', { on: content }),
    k.highlight(
      [
        [-w * 0.34, -h * 0.74],
        [-w * 0.37, -h * 0.4],
      ],
      w * 0.09,
    ),
    at(0, -h, lid),
  );
