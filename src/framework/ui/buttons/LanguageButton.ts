/*
 * Shows a language by its own name and code, and hands the code to the callback when pressed.
 * Being disabled stands for being chosen: the current language starts that way, a pressed button
 * disables itself, and updateEnabled brings a button back in line with the settings.
 */
import { styles } from '../../../boot/base/styles.ts';
import { frame } from '../../../boot/resources/links.ts';
import { mirvane } from '../../../mirvane.ts';
import { Button, type ButtonType } from '../Button.ts';
import { languageNames } from './languageNames.ts';

const type: ButtonType = {
  button_png: frame('buttons', 'button_png'),
  button_on_png: frame('buttons', 'button_on_png'),
  button_off_png: frame('buttons', 'button_on_png'),
};

/**
 * 'de' gives 'Deutsch (de)'; a code without an entry in languageNames is shown bare.
 */
const nameOf = (language: string) =>
  languageNames[language] ? `${languageNames[language]} (${language})` : language;

/** One language of the game; the current one stays pressed and has a check mark. */
export class LanguageButton extends Button {
  constructor(
    readonly language: string,
    callback: (language: string) => void,
  ) {
    super({
      type,
      ...styles.LanguageButton,
      text: nameOf(language),
      textOff: `%%${nameOf(language)}`,
      icons: { '%%': frame('checkbox', 'check_mark_png') },
      disabled: language === mirvane.settings.language,
      onClicked: () => {
        callback(language);
        this.disable();
      },
    });
  }

  isCurrentLanguage(): boolean {
    return this.language === mirvane.settings.language;
  }

  updateEnabled(): void {
    if (this.isCurrentLanguage()) this.disable();
    else this.enable();
  }
}
