import { Factories } from '../prizes/Factories.ts';
import type { FamilyDefinition } from './Family.ts';
import { optional, stages } from './mainBuilders.ts';
import type { MiningTask } from './StageRecord.ts';
import { ShapeSquare } from './shapes.ts';

export function FarmResourceFamily(): FamilyDefinition {
  return {
    type: 'fmresource',
    expeditions: 'farm',
    units: [
      { collectible: true, value: 1 },
      { collectible: true, value: 3 },
      { collectible: true, value: 9, pulsing: true },
    ],
  };
}

const sourceTasks: readonly MiningTask[] = [
  { time: '15 second', exp: 2, energy: 0 },
  { time: '15 second', exp: 3, energy: 0 },
  { time: '35 second', exp: 5, energy: 0 },
  { time: '45 second', exp: 8, energy: 0 },
  { time: '45 second', exp: 13, energy: 0 },
  { time: '60 seconds', exp: 21, energy: 0 },
  { time: '60 seconds', exp: 34, energy: 0 },
  { time: '90 seconds', exp: 55, energy: 0 },
  { time: '120 seconds', exp: 89, energy: 0 },
];

export function FarmSourceFamily(options: { resource: string; growing?: true }): FamilyDefinition {
  return {
    type: 'fmsource',
    expeditions: 'farm',
    resource: options.resource,
    source: true,
    units: stages(3, (stage) => ({
      unmergeable: true,
      source: true,
      ...optional('growing', options.growing),
      mineable: sourceTasks.slice(0, 3 * (stage + 1)),
    })),
  };
}

/** A stage for each entry of the building's list of products. */
export function FarmBuildingFamily({ factory }: { factory: string }): FamilyDefinition {
  return {
    type: 'fmbuilding',
    expeditions: 'farm',
    units: Factories[factory]!.map(({ upgrade, recipe }) => ({
      multicell: ShapeSquare,
      important: true,
      pointOfInterest: true,
      ...optional(
        'upgradable',
        upgrade && { stages: 1, level: 0, moveToNextStage: true, resources: upgrade },
      ),
      ...optional('factory', recipe && true),
    })),
  };
}

export function FarmFieldFamily(): FamilyDefinition {
  return { type: 'fmfield', expeditions: 'farm', units: [{ field: true }] };
}

export function FarmHeroFamily(total: number): FamilyDefinition {
  return {
    type: 'fmhero',
    expeditions: 'farm',
    units: stages(total, (stage) => ({
      heroitem: true,
      ...optional('makesorder', stage === total - 1 && true),
    })),
  };
}
