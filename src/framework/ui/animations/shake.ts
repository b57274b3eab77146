import { styles } from '../../../boot/base/styles.ts';
import { type Action, call, delay as delayAction, sequence } from '../../../engine/actions/index.ts';
import type { Point } from '../../../engine/geometry.ts';
import type { Node } from '../../../engine/Node.ts';
import { mirvane } from '../../../mirvane.ts';

const STEP_SECONDS = 0.05;
/** Offsets in units of the strength, and degrees. */
const STEPS = [
  [2, 1, 0],
  [-1, -2, -1],
  [-3, 0, 1],
  [0, 2, 0],
  [1, -1, 1],
  [0, 0, 0],
] as const;

export interface ShakeOptions {
  /** Milliseconds. */
  delay?: number;
  power?: number;
  /** Milliseconds for which the phone vibrates; 0 for none. */
  vibro?: number;
  strength?: { dx: number; dy: number };
  /** The resting place and rotation; those of the node when not given. */
  base?: Point & { r: number };
}

/** Shakes a node for a moment, and the player's phone with it. */
export function shake(node: Node, options: ShakeOptions = {}): void {
  const { delay = 0, power = 1, vibro = 500, strength = styles.UI.shake } = options;
  const { base = { x: node.x, y: node.y, r: node.rotation } } = options;
  const steps: Action[] = [delayAction(delay / 1000)];
  if (vibro && mirvane.settings.vibro) steps.push(call(() => void navigator.vibrate?.(vibro)));
  for (const [x, y, rotation] of STEPS)
    steps.push(
      call(() => {
        node.setPosition(base.x + x * strength.dx * power, base.y + y * strength.dy * power);
        node.rotation = base.r + rotation;
      }),
      delayAction(STEP_SECONDS),
    );
  node.stopAllActions();
  node.runAction(sequence(...steps));
}
