/*
 * Shows one donor's landmark, a bar with his progress, and a button that looks for him on the
 * board. The parts are made by plain functions below the class and passed to the Layout
 * constructor, while the bar is also kept to be moved later. When the tab is selected, the bar
 * starts at the share before the newest stages and then runs to the present one. Selecting also
 * uses up the entry in LandmarkDonor.pendingStages and tells the owner through onSeen.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import type { Node } from '../../engine/Node.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HelpButton } from '../../framework/ui/buttons/HelpButton.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { ScaledProgressBar } from '../../framework/ui/ScaledProgressBar.ts';
import { formatPercent } from '../../framework/ui/text/formatPercent.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { UnitLocator } from '../advice/UnitLocator.ts';
import { LandmarkDonor } from '../components/LandmarkDonor.ts';
import { SPAWN } from '../game/events.ts';
import { currentMerge } from '../game/Merge.ts';
import { UnitsLibrary } from '../library/UnitsLibrary.ts';
import { openGuide } from '../ui/guides/openGuide.ts';
import { getDonorStyles } from './styles.ts';

/** Seconds in which the player sees how far the hero was before. */
const LOOK = 0.5;

/** The landmark that a hero will bring, and how far he is. */
export class LandmarkDonorTab extends Layout {
  private readonly bar: ScaledProgressBar;

  constructor(
    private readonly donor: UnitReference,
    private readonly onSeen: () => void,
  ) {
    // Everything up to super runs without this, which cannot be used before the base constructor.
    // That is why the helpers are functions that take the donor and the bar, and why the bar is
    // stored only afterwards.
    const { page, description } = getDonorStyles();
    const bar = ScaledProgressBar.Types.green_large.create({
      barText: { text: '', font: styles.FONTS.LIGHT_TEXT },
    });
    const name = mirvane.unitsLibrary.getFamilyName(donor.code);
    const text = createMessage('LandMarkDonorWindow.description', description.width, { code: name });
    text.fitTo(description.width, description.height);
    super([text, createDetails(donor), createProgress(donor, bar), createSearch(donor)], {
      direction: VERTICAL,
      margin: page.margin,
      x: 0,
    });
    this.bar = bar;
  }

  /** How much of the way a family has come, of 1, before its newest stages. */
  static GetShare(code: string, newest = 0): number {
    // Stages count from 0, so the number of open ones is last + 1. With stage 4 open, 2 newest and
    // 8 in the family, the share is (5 - 2) / 8 = 0.375. An unopened family gives -1 and thus 0,
    // and the maximum keeps a too large newest from going negative. The family must have stages,
    // or the division has no meaningful result.
    const last = mirvane.unitsLibrary.getLastOpenStage(code) ?? -1;
    return Math.max(0, last + 1 - newest) / UnitsLibrary.ListByCode(code).length;
  }

  /** What is new is shown once. */
  onSelectTab(): void {
    const { code } = this.donor;
    const { pendingStages } = LandmarkDonor;
    // Read before the entry is deleted below. The delayed call does not need the map any more, as
    // it measures the full share.
    const newest = pendingStages.get(code) ?? 0;
    this.show(LandmarkDonorTab.GetShare(code, newest), true);
    if (newest > 0) this.scheduleOnce(() => this.show(LandmarkDonorTab.GetShare(code)), LOOK);
    // The deletion comes before onSeen, because the owner draws its marks from this map and would
    // otherwise still find the news.
    pendingStages.delete(code);
    this.onSeen();
  }

  private show(share: number, atOnce = false): void {
    // Rounded once for both bar and text, so they agree: 0.375 becomes 38. The text jumps to the
    // new value at once even when the bar is animated.
    const percentage = Math.round(100 * share);
    if (atOnce) this.bar.setPercentage(percentage);
    else this.bar.animatedChange(percentage);
    this.bar.updateBarText(formatPercent(percentage));
  }
}

function createDetails({ code }: UnitReference): Node {
  const { width, height, picture, help } = getDonorStyles().details;
  const plate = createScale9Sprite(frame('landmarkdonor_window', 'details_bg'), Scale9Rect.TwoPixelXY);
  plate.setContentSize(width, height);
  // The assertion is a precondition: only a donor with a landmark may get a tab.
  const landmark = makeUnitImage(LandmarkDonor.GetDonorLandmark(code)!, { preferStatic: true });
  fitToBox(landmark, { ...picture, maxScale: 1.5 });
  plate.addChild(landmark).setPosition(width / 2, height / 2);
  const explain = () =>
    void mirvane.meta.openAnytime('LandmarkGuideWindow', () => openGuide('LandmarkGuideWindow'));
  plate.addChild(HelpButton.create(explain, { window: true }), 1).setPositionRound(help);
  return plate;
}

/** The hero waits at the end of the way. */
function createProgress(donor: UnitReference, bar: ScaledProgressBar): Node {
  // The length is set before the hero is added, since his place is given relative to the right
  // edge of the bar.
  const { width, hero: place } = getDonorStyles().bar;
  bar.setLength(width);
  bar.setAnchorPoint(0.5, 0.5);
  const hero = makeUnitImage(donor, { preferStatic: true });
  fitToBox(hero, place);
  bar.addChild(hero, 2).setPositionRound(place);
  return bar;
}

function createSearch(donor: UnitReference): Node {
  return Button.create({
    ...getDonorStyles().button,
    text: 'QuestsWindow.find',
    onClicked: () => {
      // The window goes first, so that the board is free for the search. Without a current game
      // the click only closes it.
      mirvane.windows.currentWindow()?.close();
      const game = currentMerge();
      if (game) UnitLocator.find(game, SPAWN, donor, { minUnits: 1, isFarOff: true });
    },
  });
}
