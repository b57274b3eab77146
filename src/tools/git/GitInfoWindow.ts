/*
 * Shows the changes of a folder in a scrolling list and answers with the developer's choice. A
 * button beside a file answers with that file, the button for all answers with none, and cancel or
 * the corner button closes without an answer. The window runs no command itself: the callback it
 * was given asks further questions and sends the request.
 */
import { styles } from '../../boot/base/styles.ts';
import { frame } from '../../boot/resources/links.ts';
import type { Node } from '../../engine/Node.ts';
import { Sprite } from '../../engine/Sprite.ts';
import { Button } from '../../framework/ui/Button.ts';
import { HORIZONTAL, VERTICAL } from '../../framework/ui/kit/constants.ts';
import { createScale9Sprite, Scale9Rect } from '../../framework/ui/kit/sprites.ts';
import { __generateNotLocalizedText } from '../../framework/ui/kit/texts.ts';
import { Layout } from '../../framework/ui/Layout.ts';
import { ScrollView } from '../../framework/ui/scroll/ScrollView.ts';
import { Window } from '../../framework/ui/windows/Window.ts';
import { type GitAction, type GitStatus, NEED_PUSH_REPLY } from './GitButtons.ts';

/** What has changed: the developer picks a file, or all of them. */
export class GitInfoWindow extends Window {
  constructor(
    private readonly status: GitStatus,
    private readonly action: GitAction,
    private readonly onChosen: (file?: string) => void,
  ) {
    super();
  }

  protected override onWindowLoaded(): void {
    const { action } = this;
    const { button } = styles.GitInfoWindow;
    // The content is built here and handed to the base class together with the lower buttons.
    super.onWindowLoaded({
      name: 'GitInfoWindow',
      noBackground: true,
      closeButton: false,
      content: this.createPanel(),
      buttons: [
        Button.create({ ...button, text: `${action} all`, onClicked: () => this.choose() }),
        Button.create({ ...button, text: 'cancel', onClicked: () => this.close() }),
      ],
    });
  }

  private choose(file?: string): void {
    // Closes first, because the answer may raise a prompt or a confirmation of the browser, which
    // blocks the page.
    this.close();
    this.onChosen(file);
  }

  private createPanel(): Node {
    const { list, panel, titleY, fonts } = styles.GitInfoWindow;
    const lines = Layout.create(this.createLines(), { direction: VERTICAL, margin: 20, x: 0 });
    const height = Math.min(lines.height, list.height);
    const scroll = ScrollView.create(lines, { scrollBarEnabled: lines.height > height });
    scroll.setContentSize(list.width, height);
    const sheet = createScale9Sprite(frame('windows', 'windows_group_bg_png'), Scale9Rect.TwoPixelXY);
    sheet.setContentSize(panel.width, height + 2 * panel.above);
    sheet.addChild(scroll).setPosition(sheet.width / 2, sheet.height / 2);
    const title = this.action === 'push' ? 'Push local changes?' : 'Revert local changes?';
    const label = sheet.addChild(__generateNotLocalizedText(title, fonts.title));
    // Measured down from the upper edge, so the title keeps its distance whatever the height of
    // the list.
    label.setPosition(sheet.width / 2, sheet.height - titleY);
    const close = Button.create({
      noBg: true,
      content: new Sprite(frame('git', 'delete_button')),
      width: 60,
      height: 60,
      onClicked: () => this.close(),
    });
    sheet.addChild(close).setPosition(sheet.width - 10, sheet.height - 10);
    return sheet;
  }

  private createLines(): Node[] {
    const { status } = this;
    const { fonts } = styles.GitInfoWindow;
    const say = (text: string) => __generateNotLocalizedText(text, fonts.text);
    // Commits that wait to be published come without file names, so only the button for all is
    // left to choose.
    if (status === NEED_PUSH_REPLY) return [say('Push already commited changes!')];
    // An empty list brings no heading either.
    const list = (title: string, files: readonly string[]) =>
      files.length > 0 ? [say(title), ...files.map((file) => this.createLine(file))] : [];
    return [...list('New files:', status.newFiles), ...list('Changed files:', status.changedFiles)];
  }

  private createLine(file: string): Node {
    const { list, fileButton, fonts } = styles.GitInfoWindow;
    const name = __generateNotLocalizedText(file, fonts.text);
    // Leaves room for the button and the gap of the row: 450 - 100 - 20 = 330 for the name. The 20
    // must match the margin below.
    name.fitTo(list.width - fileButton.width - 20);
    const button = Button.create({ ...fileButton, text: this.action, onClicked: () => this.choose(file) });
    return Layout.create([name, button], { direction: HORIZONTAL, margin: 20, y: 0 });
  }
}
