import type { BoardGame } from '../../map2d/BoardGame.ts';
import type { Unit } from '../../map2d/Unit.ts';
import type { GuideOptions } from '../../units/families/names.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';

interface Share {
  value: number;
  total: number;
}

/** What the info panel shows over a unit, from top to bottom. */
export interface UnitInfo {
  /** A text key, a name, or a unit whose name is shown; a picture can stand before it. */
  title?: string | Unit | (UnitReference & { icon: true }) | { image: string; title: string };
  /** A bar of what is left: the total less the value. */
  progress?: Share;
  /** Text key. */
  description?: string;
  /** Parameters of the text about a generator. */
  generator?: object;
  /** Milliseconds, standing still. */
  duration?: number;
  /** Milliseconds, running; the panel closes at the end. */
  countdown?: number;
  /** A bar of the value. */
  remains?: Share;
  ingredients?: readonly unknown[];
  buttons?: InfoButtons;
  /** Adds a help button that opens a window. */
  windowParameters?: {
    unit?: Unit;
    guideOptions?: GuideOptions;
    unitsLibrary?: true;
    season?: BoardGame['season'];
  };
  /** These take the place of the panel. */
  actions?: readonly UnitAction[];
}

type Action = () => void;

/** In the order in which they are shown. */
export interface InfoButtons {
  build?: Action | { text: string; action: Action };
  instant?: Action;
  energy?: { action: Action; energy: number };
  wands?: { action: Action; wands: number; label: string };
  extraWands?: { action: Action; wands: number; label: string };
  speedup?: { unit: Unit; action: Action; duration: number; price?: number; canCoins?: boolean };
  sell?: { unit: Unit };
  unlock?: { action: Action };
  valuable?: { action: Action; unit: Unit };
  feed?: Action;
  create?: { action: Action; energy: number };
  locate?: { action: Action };
}

export const ACTION_PLANT = 1;
export const ACTION_HARVEST = 2;

export interface UnitAction {
  type: number | string;
  unit?: UnitReference;
  /** True, or the text key of the reason. */
  locked?: boolean | string;
  duration?: number;
  resources?: Readonly<Record<string, number>>;
}
