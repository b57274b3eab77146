import type { ParticleFile } from '../../src/engine/ParticleSystem.ts';

export const bundle = 'particle';

/** Gold dust behind a reward on its way to a counter. */
const collect: ParticleFile = {
  amount: 60,
  life: [0.35, 0.7],
  area: [24, 24],
  direction: [0, 360],
  speed: [10, 70],
  gravity: [0, -90],
  startScale: [0.35, 0.9],
  endScale: [0, 0.15],
  spin: [-180, 180],
  colors: ['fff3b8', 'ffd75e', 'ffc040', 'ffffff'],
  additive: true,
};

export const jsons = { particles_collect_json: collect };
