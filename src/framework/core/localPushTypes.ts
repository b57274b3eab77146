/** What the player is reminded of while the game is closed. */
export interface LocalPushType {
  /** The device knows the reminder by it, and so do stored games. */
  readonly code: number;
  /** Keys of texts, which may have variants. */
  readonly title: string;
  readonly message: string;
}

const push = (code: number, name: string): LocalPushType => ({
  code,
  title: `LocalPushes.${name}.Title`,
  message: `LocalPushes.${name}`,
});

/** The energy of a journey. */
const journeyEnergy = (code: number): LocalPushType => ({
  ...push(code, 'EXPEDITION_LIVES'),
  title: 'LocalPushes.LIVES.Title',
});

export const localPushTypes = {
  BONUS_ROUND: push(2, 'BONUS_ROUND'),
  LIVES: push(3, 'LIVES'),
  MINI_GAME: push(4, 'MINI_GAME'),
  LETS_PLAY: push(5, 'LETS_PLAY'),
  FREE_CHEST: push(6, 'FREE_CHEST'),
  ENERGY_LOTTERY: push(7, 'LIVES_LOTTERY'),
  FRUIT_RIPE: push(8, 'FRUIT_RIPE'),
  CASTLE_PRIZE: push(9, 'CASTLE_PRIZE'),
  ORDER_READY: push(10, 'ORDER_READY'),
  TREE_CHOPPED: push(11, 'TREE_CHOPPED'),
  BUILDING_BUILT: push(12, 'BUILDING_BUILT'),
  MAGIC_PLANT_READY: push(13, 'MAGIC_PLANT_READY'),
  MINI_GAME_PRIZE: push(14, 'MINI_GAME_PRIZE'),
  DAILY_TASKS_UNCOMPLETED: push(15, 'DAILY_TASKS_UNCOMPLETED'),
  PASS_UNCOMPLETED: push(16, 'PASS_UNCOMPLETED'),
  PUMPKIN_RIPE: push(17, 'PUMPKIN_RIPE'),
  UNITLOCK_OPEN: push(18, 'UNITLOCK_OPEN'),
  EXPEDITION: push(19, 'EXPEDITION'),
  EXPEDITION_TREE_CHOPPED: push(20, 'EXPEDITION_TREE_CHOPPED'),
  EXPEDITION_PERIODIC: push(21, 'EXPEDITION_PERIODIC'),
  EXPEDITION_LIVES1: journeyEnergy(22),
  EXPEDITION_LIVES2: journeyEnergy(23),
};
