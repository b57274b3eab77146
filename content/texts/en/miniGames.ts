/** Small games that the island does not have. */
export const texts: Record<string, string> = {
  'minesweeper.prize': 'You have found',
  'MineContinueWindow.title': 'A bomb!',
  'MineContinueWindow.description': 'If you give up now, you keep only a part of this:',
  'MineContinueWindow.continue.caption': 'Go on',
  'MineContinueWindow.giveup.caption': 'Enough',
  GiveUp: 'Give up',
  'MineVictoryWindow.title': 'The mine is clear!',
  'MineGuideWindow.description': 'Dig, and mind the bombs!',
  'MineGuideWindow.firstStage': 'Open the stones',
  'MineGuideWindow.secondStage': 'Numbers count bombs',
  'MineGuideWindow.thirdStage': 'Keep what you find',
  'Units.dragonmine.name': 'Mine',
  'Units.dragonmine.stage1.name': 'Old Mine',
};
