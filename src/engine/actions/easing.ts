/** Bends the progress 0..1 of an action; values may leave that range on the way. */
export type Easing = (t: number) => number;

/**
 * A rate above 1 starts slowly, one below 1 fast: `easeIn(2)` gives 0.25 at half time.
 */
export const easeIn =
  (rate: number): Easing =>
  (t) =>
    t ** rate;

export const easeOut =
  (rate: number): Easing =>
  (t) =>
    t ** (1 / rate);

export const easeInOut =
  (rate: number): Easing =>
  (t) =>
    t < 0.5 ? (2 * t) ** rate / 2 : 1 - (2 - 2 * t) ** rate / 2;

const OVERSHOOT = 1.70158;

/**
 * Dips below 0 before it rises: at 0.5 `backIn` gives 0.25 * (0.5 - 0.85079) = -0.0877.
 */
const back = (t: number, overshoot: number) => t * t * (t + overshoot * (t - 1));

export const backIn: Easing = (t) => back(t, OVERSHOOT);

export const backOut: Easing = (t) => 1 - back(1 - t, OVERSHOOT);

export const backInOut: Easing = (t) => {
  const overshoot = OVERSHOOT * 1.525;
  return t < 0.5 ? back(2 * t, overshoot) / 2 : 1 - back(2 - 2 * t, overshoot) / 2;
};

/**
 * The ends are returned as they are, because the wave is still about 0.0005 off at t = 1.
 */
export const elasticOut =
  (period = 0.6): Easing =>
  (t) =>
    t <= 0 || t >= 1 ? t : 2 ** (-10 * t) * Math.sin(((t - period / 4) * 2 * Math.PI) / period) + 1;

export const cubicOut: Easing = (t) => 1 - (1 - t) ** 3;

export const quadraticInOut: Easing = easeInOut(2);
