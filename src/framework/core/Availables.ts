import { mirvane } from '../../mirvane.ts';

type OneOf<T> = T | readonly T[];

/** When and where a feature is open to the player. A rule that says nothing is open to everybody. */
export interface Availability {
  /**
   * The least level, its fraction being the way to the next one. It counts from 0, one less than what the player
   * reads, and than the levels that fog and toolbar ask for.
   */
  level?: number;
  /** The platforms that have the feature. */
  source?: OneOf<string>;
  projectName?: OneOf<string>;
  /** Types of games, and of what is around their levels. */
  types?: OneOf<string>;
  meta?: OneOf<number>;
  language?: string;
  disabled?: boolean;
  /** Only with the developer tools. */
  debugMode?: boolean;
  /** For players who came on this day or later, and for those who have played for this long. */
  registeredDate?: string;
  registered?: string;
  /** Not where players pay with adverts. */
  payments?: boolean;
  /** This part of the running game's board lies open. */
  fogId?: string;
  /** Named as a project or a platform, such a rule takes the place of the whole record there. */
  xsolla?: Availability;
  ios?: Availability;
  varnoth?: Availability;
}

const CLAN_PROJECTS = ['drovane', 'zelvora', 'fennick'];

const general = {
  LEADER_BOARD: { level: 1.2 },
  BONUS_ROUND: { level: 0.67 },
  DAILY_TASKS: { level: 2.87 },
  INVITE_FRIENDS_ICON: { level: 0.93 },
  CREATE_SHORTCUT: { level: 0.33 },
  JOIN_GROUP: { level: 0.4 },
  CLANS: {
    level: 8.5,
    source: ['facebook', 'instant', 'android', 'amazon', 'microsoft'],
    projectName: CLAN_PROJECTS,
    xsolla: { debugMode: true, level: 8.5, projectName: CLAN_PROJECTS },
  },
  PIXELS: undefined,
} satisfies Record<string, Availability | undefined>;

export type CommonFeature = keyof typeof general;

const merge: Partial<Record<CommonFeature, Availability>> = {
  DAILY_TASKS: { level: 6 },
  INVITE_FRIENDS_ICON: { level: 6.8 },
  CREATE_SHORTCUT: { level: 3 },
  JOIN_GROUP: { level: 6 },
  PIXELS: { level: 4.5 },
};

function availability(feature: CommonFeature): Availability | undefined {
  const { type, name } = mirvane.config;
  if (name === 'orbelin' && feature === 'DAILY_TASKS') return { disabled: true };
  return (type === 'merge' && merge[feature]) || general[feature];
}

/** From which progress, where and in which projects the common features open. */
export const Availables = {} as Readonly<Record<CommonFeature, Availability | undefined>>;

for (const feature of Object.keys(general) as CommonFeature[])
  Object.defineProperty(Availables, feature, { get: () => availability(feature), enumerable: true });
