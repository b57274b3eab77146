/*
 * Gives an upgradable unit its controls and keeps them current. What `isBuilding` answers decides
 * which: such units get a button that calls for attention when the harvest can pay for the
 * upgrade, the others a progress bar with level badge and a guide button. Controls are made when
 * the unit is built, shrink away when a level change starts, and return with the new level. Growth
 * clouds are tracked apart from them, since they have to outlive this view when the unit is
 * exchanged.
 */
import { styles } from '../../../boot/base/styles.ts';
import { late } from '../../../boot/resources/lateScripts.ts';
import { frame, json, url } from '../../../boot/resources/links.ts';
import { call, delay, repeatForever, scaleTo, sequence } from '../../../engine/actions/index.ts';
import { host } from '../../../engine/host.ts';
import { applyHover, onClick } from '../../../engine/listeners.ts';
import { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { HelpButton } from '../../../framework/ui/buttons/HelpButton.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { ScaledProgressBar } from '../../../framework/ui/ScaledProgressBar.ts';
import type { Spine } from '../../../framework/ui/views/Spine.ts';
import { bindHooks } from '../../../map2d/view/bindHooks.ts';
import { makeSpine, playEffect } from '../../../map2d/view/effects.ts';
import type { UnitView } from '../../../map2d/view/UnitView.ts';
import { mirvane } from '../../../mirvane.ts';
import { gameOf } from '../../components/gameOf.ts';
import type { Upgradable } from '../../components/Upgradable.ts';
import { isBoardEdited } from '../../game/isBoardEdited.ts';
import { openGuide } from '../guides/openGuide.ts';

const SHOW = 0.3;
const BUMP = { seconds: 0.15, scale: 1.4 };
const upgrading = late(() => import('../../farm/UpgradeBuildingWindow.ts'));

/** Milliseconds. */
const SOUND_THROTTLE = 2000;
/** Seconds between two calls for attention. */
const PAUSE = { least: 4, most: 6 };

const bind = bindHooks<Upgradable, UpgradableView>({
  onBuild: (view) => view.showControls(),
  onStartUpdateLevel: (view) => view.hideControls(),
  onUpdateLevel: (view) => view.updateLevel(),
  onChangeProgress: (view, atOnce) => view.updateProgress(atOnce),
  onBeforeChangeUnit: (view) => view.leaveClouds(),
  // The guide is opened at the family's highest index, not at the unit's present stage: a family
  // of seven units gives stage 6.
  openGuide: ({ unitView: { unit } }) =>
    openGuide('CastleGuideWindow', { code: unit.code, stage: unit.getFamily().units.length - 1 }),
  openUpgrade: ({ unitView: { unit } }) =>
    upgrading(({ UpgradeBuildingWindow }) => new UpgradeBuildingWindow(unit).open()),
});

/** How far a building has grown, and how it grows further. */
export class UpgradableView extends Node {
  private bar: ScaledProgressBar | undefined;
  private level: Sprite | undefined;
  private guideButton: HelpButton | undefined;
  private upgradeButton: Node | undefined;
  private upgradeIcon: Spine | undefined;
  /**
   * Clouds that are still playing. Each takes itself out when it is done, so `leaveClouds` moves
   * only those that have not finished.
   */
  private readonly clouds = new Set<Spine>();

  constructor(
    private readonly upgradable: Upgradable,
    readonly unitView: UnitView,
  ) {
    super();
  }

  override build(): void {
    const { upgradable, unitView } = this;
    const { unit } = unitView;
    bind(upgradable, this);
    // The node takes the unit's size because the clouds and the upgrade button are placed by its
    // width and height.
    this.setContentSize(unitView.getContentSize());
    if (unit.isBuilt()) this.createControls();
    // The harvest decides whether an upgrade can be paid, so each change in it is a reason to
    // check the button again.
    if (upgradable.isBuilding())
      gameOf(unit).harvested.on('onChangeItems', () => this.updateUpgradeButton(), this);
  }

  /**
   * Lists only the controls that exist. An empty list tells `showControls` that they are still to
   * be made.
   */
  private get controls(): Node[] {
    return [this.bar, this.guideButton, this.upgradeButton].filter((node) => node !== undefined);
  }

  private createControls(): void {
    if (this.upgradable.isBuilding()) this.createUpgradeButton();
    else if (!mirvane.gameModes?.hideGuideAndProgress) {
      this.createBar();
      this.createGuideButton();
    }
  }

  /**
   * Serves two cases: a unit just built, whose controls are made at scale 0 and then grow, and a
   * unit after a level change, whose hidden controls only grow back.
   */
  showControls(): void {
    if (this.controls.length === 0) {
      this.createControls();
      for (const node of this.controls) node.setScale(0);
    }
    for (const node of this.controls) node.runAction(scaleTo(SHOW, 1));
  }

  /**
   * The nodes are shrunk but kept, so their state survives and `showControls` need not make them
   * again.
   */
  hideControls(): void {
    for (const node of this.controls) node.runAction(scaleTo(SHOW, 0));
  }

  // ---- what it collects

  private createBar(): void {
    const { width, textY, ...place } = styles.UpgradableView.progress;
    const bar = ScaledProgressBar.Types.green.create({
      barText: { text: '0/0', font: styles.FONTS.UPGRADABLE_PROGRESS_TEXT, dy: textY },
    });
    bar.setLength(width);
    bar.setAnchorPoint(0.5, 0.5);
    this.addChild(bar).setPositionRound(place);
    // In debug mode, unless the board is being edited, a click on the bar calls for progress by
    // hand.
    if (mirvane.config.debugMode && !isBoardEdited()) onClick(bar, () => this.upgradable.incProgress(0));
    // The field must be set before the two calls below, since both work on `this.bar` and would
    // otherwise leave the new bar without its numbers and badge.
    this.bar = bar;
    this.updateProgress(true);
    this.updateBadge();
  }

  updateProgress(atOnce = false): void {
    const { bar, upgradable } = this;
    const { progress, stages } = upgradable;
    // Progress 3 of 5 stages gives 60 percent and the text 3/5.
    const percentage = (100 * progress) / stages;
    if (bar) {
      bar.updateBarText(`${progress}/${stages}`);
      if (atOnce) bar.setPercentage(percentage);
      else {
        bar.animatedChange(percentage);
        bar.barTextBlock?.runAction(sequence(scaleTo(BUMP.seconds, BUMP.scale), scaleTo(BUMP.seconds, 1)));
      }
    }
    // This stands outside the check for the bar, so a unit without one still shows its growth.
    // Setting up a new bar passes `atOnce` and raises no cloud.
    if (!atOnce) this.showGrowth();
  }

  private showGrowth(): void {
    const middle = { x: this.width / 2, y: this.height / 2 };
    const cloud = playEffect(json('merge', 'change_stage_cloud_json'), this, middle, {
      zOrder: -1,
      done: () => void (cloud && this.clouds.delete(cloud)),
    });
    if (cloud) this.clouds.add(cloud);
    // Several steps in quick succession each raise a cloud, but the throttle of 2000 milliseconds
    // keeps their sounds from piling up.
    mirvane.audio.playSound(url('merge', 'upgradable_build_effect'), { throttle: SOUND_THROTTLE });
  }

  /** Hands the clouds to the layer above, where they end although this view goes. */
  leaveClouds(): void {
    const layer = this.unitView.getAnimationsLayer();
    // As children of this view the clouds would vanish with it. If there is no layer to take them,
    // they stay here and are merely forgotten.
    if (layer) for (const cloud of this.clouds) cloud.replaceParentSamePlace(layer, { keepScale: true });
    this.clouds.clear();
  }

  // ---- its level

  updateLevel(): void {
    this.updateBadge();
    this.showControls();
  }

  private updateBadge(): void {
    const { bar, upgradable } = this;
    // The old badge is removed before the checks, so a level of 0 leaves none behind, and a new
    // level never lies on top of the old one.
    this.level?.removeFromParent();
    this.level = undefined;
    if (!bar || upgradable.level === 0) return;
    const { x, text } = styles.UpgradableView.level;
    const badge = new Sprite(frame('merge', 'upgradable_level_png'));
    const number = generateTTFText(upgradable.level, styles.FONTS.UPGRADABLE_LEVEL_TEXT);
    number.fitTo(text.maxWidth);
    badge.addChild(number).setPosition(badge.width / 2 + text.x, badge.height / 2 + text.y);
    // The badge hangs on the bar, and so shrinks and grows with it.
    bar.addChild(badge, 2).setPosition(x, bar.height / 2);
    this.level = badge;
  }

  private createGuideButton(): void {
    const button = HelpButton.create(() => this.upgradable.openWindow());
    this.guideButton = this.addChild(button);
    button.setPositionRound(styles.UpgradableView.guideButton);
  }

  // ---- what it is paid

  private createUpgradeButton(): void {
    const { x, y, width, height } = styles.UpgradableView.upgradeButton;
    const icon = makeSpine(json('merge', 'upgrade_icon'));
    // Without the icon there is no button either; the list of controls then stays empty, and the
    // next `showControls` tries again.
    if (!icon) return;
    const button = new Node();
    button.setContentSize(width, height);
    button.setAnchorPoint(0.5, 0.5);
    button.addChild(icon).setPosition(width / 2, height / 2);
    applyHover(button);
    // A touch that has moved does not count as a click, so dragging across the button does not
    // open the window.
    onClick(button, () => this.upgradable.openWindow(), { ignoreOnTouchMoved: true });
    this.upgradeIcon = icon;
    this.upgradeButton = this.addChild(button);
    button.setPosition(this.width / 2 + x, this.height * this.unitView.anchorY + y);
    icon.setAnimation(0, this.names.idle, true);
    // Must follow the setting of `upgradeIcon`, which this call reads. It lets a button made while
    // the harvest already suffices start calling at once.
    this.updateUpgradeButton();
  }

  private get names() {
    return this.upgradable.isFactory()
      ? { idle: 'idle2', call: 'animation2' }
      : { idle: 'idle', call: 'animation' };
  }

  /** It calls for attention while the harvest holds what it takes. */
  private updateUpgradeButton(): void {
    const { upgradeIcon: icon, unitView } = this;
    if (!icon) return;
    // The loop of an earlier call is ended first. Otherwise each change in the harvest would add
    // another loop, and a harvest that no longer suffices would not silence the icon.
    icon.stopAllActions();
    const { idle, call: attention } = this.names;
    const resources = unitView.unit.getData().upgradable?.resources;
    if (!resources || !gameOf(unitView.unit).harvested.canTakeList(resources)) return;
    // Drawn once for each loop, not for each round: a random value of 0.5 gives 4 + 2 × 0.5 = 5
    // seconds, kept until the next check. Different buildings thus call at different times.
    const pause = PAUSE.least + (PAUSE.most - PAUSE.least) * host.random();
    icon.runAction(
      repeatForever(
        sequence(
          delay(pause),
          call(() => icon.setAnimationAndIdleAfter(attention, idle)),
        ),
      ),
    );
  }
}
