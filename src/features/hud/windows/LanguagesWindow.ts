/*
 * Shows a grid of the available languages and changes the game over to the one that is pressed.
 * The texts are loaded first, behind a wait window; only when they have arrived is the setting
 * changed, this window closed and the main scene entered again. If loading fails, the old language
 * stays and the player is told.
 */
import { styles } from '../../../boot/base/styles.ts';
import { textKey } from '../../../boot/resources/names.ts';
import { Messages } from '../../../framework/core/Messages.ts';
import { gotoMainScene } from '../../../framework/core/Scenes.ts';
import { Settings } from '../../../framework/core/Settings.ts';
import { LanguageButton } from '../../../framework/ui/buttons/LanguageButton.ts';
import { GridLayout } from '../../../framework/ui/GridLayout.ts';
import { WideMode } from '../../../framework/ui/WideMode.ts';
import { WaitWindow } from '../../../framework/ui/windows/WaitWindow.ts';
import { Window } from '../../../framework/ui/windows/Window.ts';
import { mirvane } from '../../../mirvane.ts';

/** The player chooses the language, and finds the game again with all its texts in it. */
export class LanguagesWindow extends Window {
  private languageButtons: readonly LanguageButton[] = [];

  override listBundles(): readonly string[] {
    return ['languageswindow'];
  }

  protected override onWindowLoaded(): void {
    super.onWindowLoaded({
      title: textKey('Language'),
      name: 'languageswindow',
      content: this.createContent(),
    });
  }

  private createContent(): GridLayout {
    const { margin } = styles.LanguagesWindow;
    // Kept in a field because `giveUp` needs the same buttons again after a failed load.
    this.languageButtons = Settings.getAvailableLanguages().map((code) =>
      LanguageButton.create(code, (language) => this.buttonClicked(language)),
    );
    // Five languages make rows of 2, 2 and 1 in vertical mode, and of 3 and 2 otherwise.
    return GridLayout.create(this.languageButtons, {
      columns: mirvane.wideMode.mode === WideMode.VERTICAL ? 2 : 3,
      margin: { x: margin, y: margin },
    });
  }

  private buttonClicked(language: string): void {
    // The language in use ends here, with no loading and no change of scene.
    if (language === mirvane.settings.language) return;
    WaitWindow.show();
    // Wraps both outcomes of the loading, so that the wait window is gone before either of them
    // goes on.
    const end = (next: () => void) =>
      this.createListener(() => {
        WaitWindow.hide();
        next();
      });
    // Chosen is only what can be shown: without its texts the game could not start any more.
    Messages.preload(
      language,
      end(() => this.applyLanguage(language)),
      end(() => this.giveUp()),
    );
  }

  private applyLanguage(language: string): void {
    mirvane.settings.setLanguage(language);
    // Set again after the language has changed, as this window is still open until the action
    // below runs.
    this.setTitle(textKey('Language'));
    mirvane.meta.distract({
      focus: 'LanguageChanged',
      // `done` is passed on to the change of scene, so the flow is not reported as finished right
      // after the window closes.
      action: (done) => {
        this.close();
        gotoMainScene(done);
      },
    });
  }

  /**
   * The setting has not been touched at this point; the buttons only have to work out again
   * whether they can be pressed.
   */
  private giveUp(): void {
    mirvane.notification.tellCutOff();
    for (const button of this.languageButtons) button.updateEnabled();
  }
}
