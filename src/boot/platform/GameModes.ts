/** Switches for trying things out. Developers turn them on in the console; nothing in the game does. */
export class GameModes {
  /**
   * `declare` creates no property at run time: a new instance is empty, and each switch reads as
   * `undefined`, which is falsy, until somebody assigns it.
   */
  declare noControls?: boolean;
  declare noBg?: boolean;
  declare skipSpecialOffer?: boolean;
  declare skipBuildingStage?: boolean;
  declare skipOpenChestWindow?: boolean;
  declare skipQuests?: boolean;
  declare automerge?: boolean;
  declare axemerge?: boolean;
  declare hideGuideAndProgress?: boolean;
  declare hideFruitParticlesAnimation?: boolean;
  declare hideUnitPointAnimation?: boolean;
  declare customHighlight?: boolean;
  declare fastSpawnPrizes?: boolean;
  declare upgradeInTwoTurns?: boolean;
  /**
   * Named for what it turns off, like the others ending in `Disabled`: left unset, it reads as not
   * disabled.
   */
  declare unitsPulsingDisabled?: boolean;
  declare easyChop?: boolean;
  declare lightUpOnHoveredUnit?: boolean;
  declare hideGeneratorGuideButton?: boolean;
  declare silentInfoView?: boolean;
  declare silentCenterHint?: boolean;
  declare fogBlockerDisabled?: boolean;
  declare hideTankProgress?: boolean;
  declare initFruitWithoutPrizes?: boolean;
  declare initMineableWithPrizes?: boolean;
  declare multipleHeroes?: boolean;
  declare customAnimationDidMerged?: boolean;
  declare dontCollectWands?: boolean;
  declare silentGoals?: boolean;
  declare multiColorCellDisabled?: boolean;
  /**
   * An initial value here would need `declare` dropped, as such a field cannot have an
   * initializer.
   */
  declare heroesDisabled?: boolean;
}
