import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { onClick } from '../../../engine/listeners.ts';
import { NineSlice } from '../../../engine/NineSlice.ts';
import type { Node } from '../../../engine/Node.ts';
import { Sprite } from '../../../engine/Sprite.ts';
import { throwAsync } from '../../../engine/util/throwAsync.ts';
import { Button } from '../../../framework/ui/Button.ts';
import { HelpButton } from '../../../framework/ui/buttons/HelpButton.ts';
import { VERTICAL } from '../../../framework/ui/kit/constants.ts';
import { isNodeOnScene } from '../../../framework/ui/kit/scene.ts';
import { getScale9Rect } from '../../../framework/ui/kit/sprites.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { CountDown } from '../../../framework/ui/time/CountDown.ts';
import type { Unit } from '../../../map2d/Unit.ts';
import { boardViews } from '../../../map2d/view/boardViews.ts';
import { mirvane } from '../../../mirvane.ts';
import { gameOf } from '../../components/gameOf.ts';
import type { UnitInfo } from '../../components/UnitInfo.ts';
import { createInfoButtons } from './infoButtons.ts';
import { createInfoParts } from './infoParts.ts';
import { findHelp } from './unitHelp.ts';

const BACKGROUND = frame('merge', 'background');
/** Milliseconds until a lesson goes on talking. */
const CLOSED_DELAY = 500;

/** Tells about a unit and offers what can be done with it. A board has one such panel at a time. */
export class InfoView extends NineSlice {
  /** The unit whose panel is open. */
  private static latestParent: Unit | undefined;
  /** Squeezed by a tap: its panel opens or closes right after. */
  private static blocked: Unit | undefined;

  /** A button was pressed: the others of the panel do nothing any more. */
  private isChosen = false;
  private countdown: CountDown | undefined;

  constructor(
    private readonly info: UnitInfo,
    readonly unit: Unit,
  ) {
    super(BACKGROUND, getScale9Rect(BACKGROUND));
  }

  // ---- the one panel of the board

  /** A tap that the unit has no other use for. */
  static SqueezeAndDisplay(unit: Unit): void {
    if (InfoView.blocked) return;
    const wasOpen = InfoView.IsDisplayedFor(unit);
    if (!wasOpen) InfoView.CloseInfo();
    InfoView.blocked = unit;
    unit.squeeze(() => {
      if (InfoView.blocked !== unit) return;
      InfoView.blocked = undefined;
      if (!wasOpen) InfoView.DisplayInfo(unit);
      else if (InfoView.IsDisplayedFor(unit)) InfoView.CloseInfo();
    });
  }

  static DisplayInfo(unit: Unit): void {
    const { map, tutorial } = gameOf(unit);
    if (map.dragging || !unit.isOnBoard() || !unit.onGetView()) return;
    if (!tutorial.isInfoAvailable(unit as Unit & { x: number; y: number })) return;
    const info = unit.getInfo();
    if (!info) return;
    const panel = info.actions
      ? boardViews.info.makeResourcePanel?.(info.actions, unit)
      : InfoView.create(info, unit);
    if (!panel) return;
    InfoView.CloseInfo();
    InfoView.CreateInfo(panel, unit);
    unit.playZoomSound();
    mirvane.eventBus.trigger('openInfoView', () => {
      if (!isNodeOnScene(panel, 1, 1)) gameOf(unit).makeNodeVisible(panel);
    });
  }

  private static CreateInfo(panel: Node, unit: Unit): void {
    const view = unit.onGetView()!;
    const game = gameOf(unit);
    panel.setAnchorPoint(0.5, 0);
    panel.setPosition(view.width / 2, view.height + styles.InfoView.dy);
    if (!mirvane.config.wysiwygMode) {
      const show = () => game.makeNodeVisible(panel);
      whenGrown(panel, show);
      // The board finds its own place first.
      mirvane.eventBus.on('changeSceneSize', () => panel.scheduleOnce(show, 0), panel);
    }
    view.insertAdditionalView('info', panel);
    InfoView.latestParent = unit;
    mirvane.windows.on('openWindow', () => InfoView.CloseInfo(), panel);
    unit.onInfoOpened();
    game.advice.stopArrowHint();
  }

  /** The unit is told whether an action follows. */
  static CloseInfo(hasAction = false): void {
    const unit = InfoView.latestParent;
    if (!unit) return;
    InfoView.forgetPanel(unit);
    const view = unit.onGetView();
    if (!view) return;
    if (!view.removeAdditionalView('info')) throwAsync('No additional view of type info!');
    unit.onInfoClosed(hasAction);
    unit.game.userStatus.reportUserAction();
  }

  private static forgetPanel(unit: Unit): void {
    InfoView.latestParent = undefined;
    gameOf(unit).setTimeout(() => {
      // Another one may have opened meanwhile.
      if (!InfoView.IsOpened()) mirvane.eventBus.trigger('closeInfoView');
    }, CLOSED_DELAY);
  }

  static IsDisplayedFor(unit: Unit): boolean {
    return InfoView.latestParent === unit;
  }

  static IsOpened(): boolean {
    return InfoView.latestParent !== undefined;
  }

  /** What floated above the unit has gone, or with no unit the whole board. */
  static Clear(unit?: Unit): void {
    const { latestParent, blocked } = InfoView;
    if (latestParent && (!unit || latestParent === unit)) InfoView.forgetPanel(latestParent);
    if (!unit || blocked === unit) InfoView.blocked = undefined;
  }

  // ---- a panel

  onTap: () => void = () => InfoView.CloseInfo();

  override build(): void {
    const { info, unit } = this;
    const { margin, padding, pointer, help: helpPlace } = styles.InfoView;
    if (info.countdown)
      this.countdown = new CountDown(info.countdown, { onFinish: () => InfoView.CloseInfo() });
    const parts = [
      ...createInfoParts(info, this.countdown),
      ...(info.buttons ? createInfoButtons(info.buttons, this) : []),
    ];
    const column = Layout.create(parts, { direction: VERTICAL, margin, padding, x: 0 });
    this.setContentSize(column.width, column.height);
    this.addChild(column).setPosition(this.width / 2, this.height / 2);
    this.addChild(new Sprite(frame('merge', 'pointer'))).setPosition(this.width / 2, pointer.y);
    this.zOrder = 2;
    this.visible = !mirvane.gameModes.silentInfoView;
    const help = info.windowParameters && findHelp(info.windowParameters, unit);
    if (help) {
      const button = HelpButton.create(() => {
        help();
        InfoView.CloseInfo();
      });
      this.addChild(button).setPositionRound(helpPlace);
    }
    onClick(this, () => this.onTap(), { ignoreScale: true });
  }

  /** Milliseconds until what the unit waits for. */
  getTimeLeft(): number {
    return this.countdown?.getTimeLeft() ?? 0;
  }

  /**
   * The player has pressed a button, and paid where it has a price. What he wants is done at once, also when a window
   * that asked him has closed the panel.
   */
  choose(action: () => void): void {
    if (this.isChosen) return;
    this.isChosen = true;
    if (InfoView.IsDisplayedFor(this.unit)) InfoView.CloseInfo(true);
    action();
  }

  /** It shrinks away: nothing on it can be pressed any more. */
  beforeRemove(): void {
    this.performRecursive((node) => {
      if (node instanceof Button) node.disable();
    });
  }
}

/** Only then is it as large as it will be. It may come into sight again later. */
function whenGrown(panel: Node & { runAnimation?(): void }, listener: () => void): void {
  panel.runAnimation = () => {
    panel.runAnimation = undefined;
    listener();
  };
}
