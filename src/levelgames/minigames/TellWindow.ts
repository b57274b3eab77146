/*
 * Shows one text spoken by the hero and a single button, which closes the window before it reports
 * the press to whoever opened it.
 */
import { styles } from '../../boot/base/styles.ts';
import { createMessage } from '../../framework/ui/windows/message.ts';
import { Window } from '../../framework/ui/windows/Window.ts';

export interface TellOptions {
  title: string;
  text: string;
  buttonText?: string;
  /** After the window has closed itself. */
  onPressed?(): void;
}

/** The hero says something, and there is one answer. */
export class TellWindow extends Window {
  constructor(private readonly options: TellOptions) {
    super();
  }

  protected override onWindowLoaded(): void {
    // OK stands in only when buttonText is left out; an empty text stays empty. As onPressed is
    // taken out of the options, it is called without them as its this.
    const { title, text, buttonText = 'OK', onPressed } = this.options;
    const { width, height } = styles.TellWindow.text;
    const message = createMessage(text, width);
    // A long text is fitted into the box of the styles.
    message.fitTo(width, height);
    super.onWindowLoaded({
      name: 'tellwindow',
      title,
      content: message,
      person: { role: 'hero', emotion: 'talk' },
      button: {
        text: buttonText,
        onPressed: () => {
          this.close();
          onPressed?.();
        },
      },
    });
  }
}
