import { director } from '../../src/engine/Director.ts';
import { Scene } from '../../src/engine/Scene.ts';
import type { BenchFrames } from './entries.ts';

/** Shows the same in an empty scene, anew in each frame. */
export function openAgain(show: (scene: Scene) => void): BenchFrames {
  const scene = new Scene();
  director.runSceneNow(scene);
  return {
    frame() {
      scene.removeAllChildren();
      show(scene);
      director.step(1 / 60);
    },
  };
}
