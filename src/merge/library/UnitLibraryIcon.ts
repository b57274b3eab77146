/*
 * Shows one stage of a family as a picture with a footer, and keeps both in step with the
 * collection. The constructor settles what the player may know of the stage, build adds the extras
 * that depend on its record, and from then on the unitStatusChanged event drives updateStatus,
 * which passes changes down to the parts. Collecting runs the other way: a tap or the footer's
 * button asks the library, whose event then brings the new status back here.
 */
import { frame } from '../../boot/resources/links.ts';
import { onClick } from '../../engine/listeners.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { fitToBox } from '../../framework/ui/kit/arrange.ts';
import { VERTICAL } from '../../framework/ui/kit/constants.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { listClick } from '../../framework/ui/scroll/listClick.ts';
import { makeUnitImage } from '../../map2d/view/unitPictures.ts';
import { mirvane } from '../../mirvane.ts';
import type { StageRecord } from '../../units/families/StageRecord.ts';
import { findGuideName, type GuideName, openGuide } from '../ui/guides/openGuide.ts';
import { LandmarkComponent } from './LandmarkComponent.ts';
import type { LibraryUnit } from './libraryTabs.ts';
import { getIconStyles } from './styles.ts';
import { UnitLibraryIconBg } from './UnitLibraryIconBg.ts';
import { UnitLibraryIconFooter } from './UnitLibraryIconFooter.ts';

/**
 * A stage that the family does not have gives an empty record, so callers can read its fields
 * without a check.
 */
const dataOf = ({ code, stage }: LibraryUnit): Partial<StageRecord> =>
  mirvane.families.getStage(code, stage) ?? {};

/** One stage of a family in the collection: unknown, the next one, seen, or with a reward to collect. */
export class UnitLibraryIcon extends Layout {
  readonly unit: LibraryUnit;
  /** No arrow leads on from a stage that does not merge. */
  readonly skipSeparator: boolean;
  private readonly background: UnitLibraryIconBg;
  private readonly footer: UnitLibraryIconFooter;
  private producer: Node | undefined;
  private landmarkCmp: LandmarkComponent | undefined;
  /**
   * Undefined until the first updateStatus, so that first call differs from either answer and gets
   * through to the parts.
   */
  private isOpened: boolean | undefined;
  private isFresh = false;

  constructor({ code, stage, unknown }: LibraryUnit) {
    // Landmarks are no secret.
    const isSecret = unknown && mirvane.families.get(code)?.type !== 'landmark';
    // The flag is added only when it holds, since spreading false adds nothing. Both parts and the
    // unit field share this copy and not the argument, so they agree on whether a landmark is
    // known.
    const unit = { code, stage, ...(isSecret && { unknown }) };
    const background = UnitLibraryIconBg.create(unit);
    // The arrow touches this only when the button is pressed, long after super has returned;
    // before that call it would throw.
    const footer = UnitLibraryIconFooter.create(unit, () => this.collectReward());
    super([background, footer], { direction: VERTICAL, margin: getIconStyles().margin, x: 0 });
    this.unit = unit;
    this.background = background;
    this.footer = footer;
    this.skipSeparator = dataOf(unit).unmergeable === true;
  }

  override build(): void {
    super.build();
    this.addProducer();
    this.createLandmarkCmp();
    this.addPassIcon();
    // Comes after the landmark component is made. Status is passed on only when it changes, so a
    // component added later would wait for the next change to get its button.
    this.updateStatus();
    mirvane.eventBus.on('unitStatusChanged', () => this.updateStatus(), this);
    // One tap has two uses: it collects a waiting reward, or else opens the guide to the producer.
    // The filter lets it through only when one of them applies.
    onClick(this, () => (this.isFresh ? this.collectReward() : this.explainProducer()), {
      filter: () => this.isFresh || this.findGuide() !== undefined,
      ...listClick,
      ignoreScale: true,
    });
  }

  private collectReward(): void {
    // The background is where the coins start from. The footer's button and the tap on the whole
    // icon both end here.
    mirvane.unitsLibrary.removeFresh(this.unit, this.background);
  }

  /** Some other stage may have changed. */
  private updateStatus(): void {
    const { unitsLibrary } = mirvane;
    const isOpened = unitsLibrary.isOpened(this.unit);
    const isFresh = unitsLibrary.isFresh(this.unit);
    // The event does not say which stage changed, so each icon compares with what it showed last.
    // Without this the landmark's button would be rebuilt at every change in the collection.
    if (isOpened === this.isOpened && isFresh === this.isFresh) return;
    this.isOpened = isOpened;
    this.isFresh = isFresh;
    this.background.updateStatus(isOpened, isFresh);
    this.footer.updateStatus(isFresh);
    this.landmarkCmp?.updateStatus(isFresh);
    if (!isOpened) return;
    // An opened stage needs no hint about where it comes from. Removing the picture also ends the
    // guide on tap, as findGuide answers only while this field is set.
    this.producer?.removeFromParent();
    this.producer = undefined;
  }

  private createLandmarkCmp(): void {
    const { unit } = this;
    if (mirvane.families.get(unit.code)?.type !== 'landmark') return;
    this.landmarkCmp = this.background.addChild(new LandmarkComponent(unit), 1);
    this.landmarkCmp.setPositionRound(getIconStyles().deploy);
  }

  /** Where the next stage comes from when it is not merged. */
  private addProducer(): void {
    const { unit } = this;
    const { producer } = dataOf(unit);
    // The picture is for a known stage that is still to be opened and has a stage before it. For
    // stage 3 the next line also asks that stage 2 does not merge, since otherwise merging would
    // be the way to reach it.
    if (!producer || unit.unknown || mirvane.unitsLibrary.isOpened(unit) || unit.stage === 0) return;
    if (!dataOf({ ...unit, stage: unit.stage - 1 }).unmergeable) return;
    const { producer: place } = getIconStyles();
    this.producer = makeUnitImage(producer, { preferStatic: true });
    fitToBox(this.producer, place);
    this.background.addChild(this.producer, 1).setPositionRound(place);
  }

  /**
   * Gives undefined without a producer picture, even if the record names a guide, so a tap
   * explains only what is shown.
   */
  private findGuide(): GuideName | undefined {
    return this.producer && findGuideName(dataOf(this.unit).producer?.guideOptions);
  }

  private explainProducer(): void {
    const guide = this.findGuide();
    if (guide) mirvane.meta.openAnytime(guide, () => openGuide(guide, dataOf(this.unit).producer));
  }

  /** Merging it counts for the pass of this board. */
  private addPassIcon(): void {
    // Zero points count as none. The star is decided once, while the icon is built.
    if (this.unit.unknown || !dataOf(this.unit).bpPoints) return;
    if (!mirvane.missionManager.findLocalPass()?.record.isShownInCollection) return;
    const star = this.background.addChild(new Sprite(frame('unitslibrarywindow', 'progress_star')), 1);
    star.setPositionRound(getIconStyles().passIcon);
  }
}
