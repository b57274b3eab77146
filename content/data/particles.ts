import type { ParticleFile } from '../../src/engine/ParticleSystem.ts';

export const bundle = 'particle';

const gold = ['fff3b8', 'ffd75e', 'ffc040', 'ffffff'];

export const jsons: Record<string, ParticleFile> = {
  /** Gold dust behind a reward on its way to a counter. */
  particles_collect_json: {
    amount: 45,
    life: [0.35, 0.7],
    area: [24, 24],
    direction: [0, 360],
    speed: [10, 70],
    gravity: [0, -90],
    startScale: [0.35, 0.9],
    endScale: [0, 0.15],
    spin: [-180, 180],
    colors: ['ffe27a', 'ffc93c', 'ffb01f', 'ff9a1f'],
    additive: true,
  },
  /** Glimmers around what is dragged. */
  particles_drag_json: {
    amount: 26,
    life: [0.5, 1],
    area: [110, 80],
    direction: [250, 290],
    speed: [15, 50],
    startScale: [0.45, 0.95],
    endScale: [0, 0.15],
    spin: [-120, 120],
    colors: gold,
  },
  /** Trails behind what has just come into being. */
  particles_spawn_json: {
    amount: 40,
    life: [0.35, 0.7],
    area: [50, 40],
    speed: [20, 80],
    gravity: [0, -120],
    startScale: [0.5, 1],
    endScale: [0, 0.1],
    spin: [-200, 200],
    colors: ['ffffff', 'fff3b8', 'c4f0ff'],
  },
};
