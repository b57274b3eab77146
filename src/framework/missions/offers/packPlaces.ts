import type { Place } from '../../../engine/position.ts';

const place = (dx: number, dy: number): Place => ({ x: { align: 'center', dx }, y: { align: 'center', dy } });
const beside = (dx: number, dy: number): Place => ({ x: { align: 'left', dx }, y: { align: 'center', dy } });

const common = () => ({
  /** From the lower right corner of the window. */
  packOffset: { x: 250, y: 138 },
  size: { width: 420, height: 440 },
  /** The sign that asks for a tap. */
  tap: { ...beside(-78, 260), width: 300, height: 210 },
  tapText: { ...place(-17, 24), width: 200 },
  /** From the middle of the window's lower edge. */
  button: {
    ...{ x: -25, y: -50, width: 500, height: 90 },
    badge: { x: { align: 'right', dx: 70 }, y: { align: 'top', dy: 55 } } as Place,
  },
});
type PackPlaces = ReturnType<typeof common>;

export function packPlaces(): { common: PackPlaces; byOffer: Readonly<Record<number, Partial<PackPlaces>>> } {
  const all = common();
  const snails = {
    packOffset: { x: 90, y: 100 },
    tap: { ...all.tap, ...beside(-15, 312) },
    tapText: { ...all.tapText, ...place(-17, 46) },
    button: { ...all.button, y: -25 },
  };
  return { common: all, byOffer: { 9: snails, 11: snails } };
}
