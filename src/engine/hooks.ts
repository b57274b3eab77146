import type { Touch } from './input/Touch.ts';
import type { Node } from './Node.ts';
import type { TextParameters } from './text/PlainText.ts';

/**
 * What the engine layer asks of later layers. They put their own functions in place of these,
 * which are harmless until then.
 */
export const engineHooks = {
  /** A whole number between the two, both included, from the seeded generator that is game state. */
  randomInt: (from: number, _to: number): number => from,
  localize: (key: string, _params?: TextParameters): string => key,
  gameType: (): string => 'merge',
  debugMode: (): boolean => false,
  /** 0 vertical, 1 square, 2 horizontal. */
  wideMode: (): number => 0,
  /** A picture's frame name or address for a link; other references stay as they are. */
  resolveImage: (reference: string, _preferredBundles?: readonly string[]): string | undefined => reference,
  /** The real bundles that carry a bundle's assets: itself, unless it is a virtual one. */
  injectTo: (bundle: string): readonly string[] => [bundle],
  /** Whether the node is a scroll view, which cuts off what lies outside it. */
  isCropContainer: (_node: Node): boolean => false,
  /** How far a touch moves before it drags, and before it is no click: design points, scaled at start-up. */
  dragMinDist: (): number => 5,
  clickMaxDist: (): number => 30,
  /** Whoever points with a finger hits beside smaller things, too: in design points. */
  fingertip: (): number => 0,
  /** Whether the flows that run now let the node take input. */
  mayTakeInput: (_node: Node, _touch?: Touch): boolean => true,
};
