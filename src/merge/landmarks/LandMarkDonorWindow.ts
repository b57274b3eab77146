/*
 * Builds a window with one tab for each current donor, and a timer that closes it. The donors are
 * read once, and their pages are made by generators that the tabs hold. A page reports through a
 * callback that its news has been seen, upon which the marks on the tabs are computed afresh from
 * LandmarkDonor.pendingStages. That map is shared with the pages, which delete from it, while the
 * list of donors stays fixed as long as the window lives.
 */
import { frame } from '../../boot/resources/links.ts';
import { Node } from '../../engine/Node.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Tabs } from '../../framework/ui/Tabs.ts';
import { Timer } from '../../framework/ui/views/Timer.ts';
import { WideMode } from '../../framework/ui/WideMode.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { LandmarkDonor } from '../components/LandmarkDonor.ts';
import { LandmarkDonorTab } from './LandmarkDonorTab.ts';
import { getDonorStyles } from './styles.ts';

/** How far the heroes are who will build landmarks at home. */
export class LandMarkDonorWindow extends Window {
  /**
   * Taken once, so that tabs, strip and marks agree even if the set of current donors changes
   * while the window is open.
   */
  private readonly donors = LandmarkDonor.GetCurrentDonorUnits();
  private content!: Node;

  override listBundles(): readonly string[] {
    return ['landmarkdonor_window'];
  }

  /** The heroes, and what they will build. */
  override listLatePictures(): readonly UnitReference[] {
    // A donor without a landmark contributes only himself: the empty array vanishes in flat().
    return this.donors.flatMap((donor) => [donor, LandmarkDonor.GetDonorLandmark(donor.code) ?? []].flat());
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      name: 'LandMarkDonorWindow',
      title: 'LandMarkDonorWindow.title',
      content: this.createContent(),
      foreground: frame('windows', 'window_foreground_png'),
      noPadding: true,
    });
  }

  private createContent(): Node {
    const { width, height, timer: timerPlace, tabs: tabsPlace, tab } = getDonorStyles();
    this.content = new Node();
    // With several donors the strip is added to the height: 990 and a strip of 140 make 1130. With
    // one donor it stays 990.
    this.content.setContentSize(width, height + this.getStrip());
    this.content.setAnchorPoint(0.5, 0.5);
    const timer = Timer.create(mirvane.travelBook.getCurrentPage().getTimeLeft(), () => this.close());
    this.content.addChild(timer).setPositionRound(timerPlace);
    const records = this.donors.map((donor) => {
      const icon = makeUnitImage({ code: donor.code, stage: 0 }, { preferStatic: true });
      fitToBox(icon, { width: 0.7 * tab.width, height: 0.7 * tab.height });
      // The generator adds its page to this.content, which is why that field is set before the
      // tabs are made.
      return [donor.code, { node: icon, generator: () => this.createPage(donor) }];
    });
    const direction = mirvane.wideMode.mode === WideMode.VERTICAL ? HORIZONTAL : VERTICAL;
    const tabs = Tabs.create(Object.fromEntries(records), { direction, ...tab });
    this.content.addChild(tabs, -1).setPositionRound(tabsPlace);
    tabs.visible = this.donors.length > 1;
    // A single donor needs no choice, so his tab stays hidden and is not handed to this.tabs. It
    // is still activated below, since the page comes from its generator.
    if (tabs.visible) this.tabs = tabs;
    tabs.activateTab(this.findFirst().code);
    this.updateMarks();
    return this.content;
  }

  /** On a phone held upright the tabs stand above the page. */
  private getStrip(): number {
    return this.donors.length > 1 ? getDonorStyles().strip : 0;
  }

  /** Whoever has something new, or else whoever is farthest. */
  private findFirst(): UnitReference {
    // A count of 0 is no news, just like a missing entry. Without news the largest share wins, and
    // on a tie the earlier donor stays, because the comparison is strict. At least one donor is
    // required: reduce has no start value and throws on an empty list.
    const { pendingStages } = LandmarkDonor;
    const news = this.donors.find(({ code }) => pendingStages.get(code));
    const share = ({ code }: UnitReference) => LandmarkDonorTab.GetShare(code);
    return news ?? this.donors.reduce((best, donor) => (share(donor) > share(best) ? donor : best));
  }

  private createPage(donor: UnitReference): Node {
    const { page } = getDonorStyles();
    const tab = LandmarkDonorTab.create(donor, () => this.updateMarks());
    tab.setAnchorPoint(0.5, 1);
    // The anchor is the middle of the upper edge, so the page hangs down from this point. With a
    // content height of 1130, a top of 136 and a strip of 140 it hangs at 854, the same height
    // above the bottom as without tabs (990 - 136).
    this.content
      .addChild(tab)
      .setPosition(this.content.width / 2, this.content.height - page.top - this.getStrip());
    return tab;
  }

  /**
   * Goes through all donors instead of only the one just seen, so it serves both the first drawing
   * and later changes.
   */
  private updateMarks(): void {
    for (const { code } of this.donors)
      this.tabs?.setAttention(code, !!LandmarkDonor.pendingStages.get(code));
  }

  override onClose(): void {
    // Pages that were looked at have removed their news, so the icon in the side bar is reset as
    // well. It is found by a string, which a rename of the class would not update.
    mirvane.sideBar.resetByClassName('LandmarkDonorIcon');
  }
}
