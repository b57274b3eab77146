import './styles.ts';
import { director } from '../src/engine/Director.ts';
import { Scene } from '../src/engine/Scene.ts';

export interface Stage {
  /** The running scene. */
  scene: Scene;
  /** Lets frames pass. */
  frame(seconds?: number, count?: number): void;
}

/** A running scene of this size, without a renderer. */
export function makeStage({ width = 1000, height = 1334 } = {}): Stage {
  director.resume();
  director.setDesignSize(width, height);
  const scene = new Scene();
  director.runSceneNow(scene);
  return {
    scene,
    frame(seconds = 1 / 60, count = 1) {
      for (let i = 0; i < count; i++) director.step(seconds);
    },
  };
}
