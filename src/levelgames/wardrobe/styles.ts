/*
 * Holds the measures of the wardrobe windows and adds them to the shared styles object. The
 * windows read them when they build their content, so installWardrobeStyles has to run before one
 * of them opens.
 */
import { styles } from '../../boot/base/styles.ts';

/**
 * The three tables refer to this same object, so changing it in place through one would change the
 * others; the windows spread it into a new object instead.
 */
const button = { width: 250, height: 100 };

const tables = () => ({
  WardrobeWindow: {
    margin: 20,
    /** The hero reaches so far above it. */
    banner: { above: 84 },
    /** From the middle of the banner, and from its lower edge. */
    person: { x: -170, y: 8, width: 210, scale: 0.6 },
    timer: { x: 90, y: 50, width: 240 },
    stages: { width: 596, height: 506, padding: 14, margin: 14 },
    row: {
      ...{ width: 566, height: 150 },
      icon: { x: 80 },
      check: { x: 44, y: -36 },
      text: { x: 360, width: 330 },
      progress: { x: 262, width: 190, margin: 6 },
      buy: { x: 468, width: 160, height: 74, margin: 2 },
      gift: { x: 134, y: 44, scale: 0.5 },
    },
    text: { width: 560, height: 130 },
    button,
  },
  WardrobeReceiveWindow: {
    ...{ width: 520, margin: 30, button },
    hero: { width: 400, height: 410, scale: 0.9 },
  },
  WardrobeRulesWindow: {
    ...{ margin: 30, button },
    hero: { width: 400, height: 430, scale: 0.95 },
    strip: { width: 500, height: 110, scale: 0.8, margin: 15 },
    text: { width: 520, height: 260 },
  },
});
/**
 * The types follow from the values, so a new entry in tables is known to readers of styles without
 * being declared again.
 */
type Tables = ReturnType<typeof tables>;
declare module '../../boot/base/styles.ts' {
  interface Styles extends Tables {}
}

export function installWardrobeStyles(): void {
  Object.assign(styles, tables());
}
