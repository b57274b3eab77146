/*
 * Plays the player's input in tests by calling the engine's input dispatcher directly, with no
 * browser events. The short calls pass one event on, and the longer scripts build on them and let
 * the stage run frames in between, so the game can react as it would to a real hand.
 */
import type { Point } from '../src/engine/geometry.ts';
import { inputDispatcher } from '../src/engine/input/dispatcher.ts';
import { Node } from '../src/engine/Node.ts';
import type { Stage } from './stage.ts';

/** The middle of a node on screen. */
export function middleOf(node: Node): Point {
  // The point is in the node's own space: a node of 100 by 40 gives (50, 20), which is then
  // converted.
  return node.convertToWorldSpace({ x: node.width / 2, y: node.height / 2 });
}

/** Fingers, a mouse and keys for a test, in world units. A frame passes between the steps of a longer script. */
export function touches(stage: Stage) {
  const script = {
    // A second finger needs another id, and its later calls must repeat it.
    down(x: number, y: number, id = 1) {
      inputDispatcher.touchBegan(id, x, y);
    },
    move(x: number, y: number, id = 1) {
      inputDispatcher.touchMoved(id, x, y);
    },
    up(x: number, y: number, id = 1) {
      inputDispatcher.touchEnded(id, x, y);
    },
    cancel(id = 1) {
      inputDispatcher.touchCancelled(id);
    },
    mouse(x: number, y: number) {
      inputDispatcher.mouseMoved(x, y);
    },
    wheel(x: number, y: number, amount: number) {
      inputDispatcher.wheel(x, y, amount);
    },
    key(key: string) {
      inputDispatcher.keyPressed(key);
      inputDispatcher.keyReleased(key);
    },
    /** Presses and lets go. */
    tap(at: Node | Point) {
      const { x, y } = at instanceof Node ? middleOf(at) : at;
      script.down(x, y);
      stage.frame();
      script.up(x, y);
    },
    drag(from: Node | Point, to: Node | Point, steps = 5) {
      const [start, end] = [from, to].map((at) => (at instanceof Node ? middleOf(at) : at)) as [Point, Point];
      script.down(start.x, start.y);
      for (let i = 1; i <= steps; i++) {
        stage.frame();
        // From x = 0 to 100 in 5 steps the finger goes to 20, 40, 60, 80 and 100. With the frame
        // before letting go, six frames pass.
        script.move(start.x + ((end.x - start.x) * i) / steps, start.y + ((end.y - start.y) * i) / steps);
      }
      stage.frame();
      script.up(end.x, end.y);
    },
  };
  return script;
}
