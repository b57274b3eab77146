/** Switches for trying things out; all are off, and nothing in the game turns them on. */
export class GameModes {
  noControls = false;
  noBg = false;
  skipSpecialOffer = false;
  skipBuildingStage = false;
  skipOpenChestWindow = false;
  skipQuests = false;
  automerge = false;
  axemerge = false;
  hideGuideAndProgress = false;
  hideFruitParticlesAnimation = false;
  hideUnitPointAnimation = false;
  customHighlight = false;
  fastSpawnPrizes = false;
  upgradeInTwoTurns = false;
  unitsPulsingDisabled = false;
  easyChop = false;
  lightUpOnHoveredUnit = false;
  hideGeneratorGuideButton = false;
  silentInfoView = false;
  silentCenterHint = false;
  fogBlockerDisabled = false;
  hideTankProgress = false;
  initFruitWithoutPrizes = false;
  initMineableWithPrizes = false;
  multipleHeroes = false;
  customAnimationDidMerged = false;
  dontCollectWands = false;
  silentGoals = false;
  multiColorCellDisabled = false;
  heroesDisabled = false;
}
