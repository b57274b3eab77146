/*
 * Draws the state of a GitButtons as a push and a revert button, and passes clicks back to it.
 * Building the view also gives the model its file chooser, which opens a GitInfoWindow, and then
 * starts a first check. From there statusChanged drives the drawing: the table gives both buttons
 * their look, and a turning picture replaces them while a command runs.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import { repeatForever, rotateBy } from '../../engine/actions/index.ts';
import { Color } from '../../engine/Color.ts';
import { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Button } from '../../framework/ui/Button.ts';
import { mirvane } from '../../mirvane.ts';
import { GitButtons } from './GitButtons.ts';
import { GitInfoWindow } from './GitInfoWindow.ts';

interface State {
  isEnabled: boolean;
  color: Color;
  opacity: number;
}

const WHITE = new Color(255, 255, 255);
const ENABLE_BUTTON: State = { isEnabled: true, color: WHITE, opacity: 255 };
const DISABLE_BUTTON: State = { isEnabled: false, color: WHITE, opacity: 100 };
/**
 * Red and not clickable: it only reports the failure.
 */
const ERROR_BUTTON: State = { isEnabled: false, color: new Color(255, 0, 0), opacity: 255 };
/** Seconds for a turn. */
const TURN = 5;

/** For publishing and for taking back, by the state of the folder. */
const STATES: Readonly<Record<number, readonly [State, State]>> = {
  [GitButtons.NEED_PUSH]: [ENABLE_BUTTON, DISABLE_BUTTON],
  [GitButtons.CAN_PUSH]: [ENABLE_BUTTON, ENABLE_BUTTON],
  [GitButtons.NO_CHANGES]: [DISABLE_BUTTON, DISABLE_BUTTON],
  [GitButtons.RUNNING_COMMAND]: [DISABLE_BUTTON, DISABLE_BUTTON],
  [GitButtons.PUSH_ERROR]: [ERROR_BUTTON, ENABLE_BUTTON],
  [GitButtons.STATUS_ERROR]: [ERROR_BUTTON, ERROR_BUTTON],
  [GitButtons.REVERT_ERROR]: [ERROR_BUTTON, ERROR_BUTTON],
};

/** Two small buttons for the changes of a folder. */
export class GitButtonsView extends Node {
  /**
   * Push first, revert second: drawStatus uses the index to pick from the pairs in STATES.
   */
  private buttons: Button[] = [];
  private loading: Sprite | undefined;

  constructor(private readonly gitButtons: GitButtons) {
    super();
  }

  override build(): void {
    const { size, margin } = styles.GitButtonsView;
    const { gitButtons } = this;
    this.setContentSize(2 * size + margin, size);
    this.buttons = [
      this.createButton(frame('git', 'push_icon'), () => gitButtons.push()),
      this.createButton(frame('git', 'revert_icon'), () => gitButtons.revert()),
    ];
    // With a size of 60 and a margin of 10 the view is 130 wide, and the buttons are centred at 30
    // and 100.
    for (const [index, button] of this.buttons.entries())
      this.addChild(button).setPosition(size / 2 + index * (size + margin), size / 2);
    // The model knows no windows, so until this is set its chooser does nothing and a click leads
    // to no command.
    gitButtons.askForFile = (status, action, onChosen) => {
      const { meta } = mirvane;
      meta.displayIfFree({
        focus: 'GitInfoWindow',
        action: (done) => meta.openWindow(done, () => new GitInfoWindow(status, action, onChosen).open()),
      });
    };
    gitButtons.on('statusChanged', () => this.drawStatus(), this);
    // Drawn once by hand, because a first check that finds NO_CHANGES equals the starting status
    // and triggers no event.
    this.drawStatus();
    gitButtons.checkStatus();
  }

  private createButton(icon: string, onClicked: () => void): Button {
    const { size: side } = styles.GitButtonsView;
    return Button.create({
      type: styles.UI.Button.Images.button_blue,
      content: new Sprite(icon),
      width: side,
      height: side,
      onClicked,
    });
  }

  private drawStatus(): void {
    const { status } = this.gitButtons;
    const isRunning = status === GitButtons.RUNNING_COMMAND;
    for (const [index, button] of this.buttons.entries()) {
      const { isEnabled, color, opacity } = STATES[status]![index]!;
      if (isEnabled) button.enable();
      else button.disable();
      button.cascadeOpacity = true;
      button.visible = !isRunning;
      button.opacity = opacity;
      if (button.content) button.content.color = color;
    }
    // The old picture goes before each redraw, so there is never more than one and none outlasts
    // the command.
    this.loading?.removeFromParent();
    this.loading = undefined;
    if (!isRunning) return;
    this.loading = this.addChild(new Sprite(frame('git', 'loading')));
    this.loading.setPosition(this.width / 2, this.height / 2);
    // A full turn in 5 seconds, 72 degrees a second, without end; removing the sprite is what ends
    // its display.
    this.loading.runAction(repeatForever(rotateBy(TURN, 360)));
  }
}
