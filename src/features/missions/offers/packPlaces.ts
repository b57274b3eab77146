import { centerY, left, middle, place, right, top } from '../../../framework/ui/kit/places.ts';

const common = () => ({
  /** From the lower right corner of the window. */
  packOffset: { x: 250, y: 138 },
  size: { width: 420, height: 440 },
  /** The sign that asks for a tap. */
  tap: { ...place(left(-78), centerY(260)), width: 300, height: 210 },
  tapText: { ...middle(-17, 24), width: 200 },
  /** From the middle of the window's lower edge. */
  button: {
    ...{ x: -25, y: -50, width: 500, height: 90 },
    badge: place(right(95), top(55)),
  },
});
type PackPlaces = ReturnType<typeof common>;

export function packPlaces(): { common: PackPlaces; byOffer: Readonly<Record<number, Partial<PackPlaces>>> } {
  const all = common();
  const snails = {
    packOffset: { x: 90, y: 100 },
    tap: { ...all.tap, ...place(left(-15), centerY(312)) },
    tapText: { ...all.tapText, ...middle(-17, 46) },
    button: { ...all.button, y: -25 },
  };
  return { common: all, byOffer: { 9: snails, 11: snails } };
}
