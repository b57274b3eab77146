import { installActorStyles } from './Actor.ts';
import { installAutoScrollTextStyles } from './AutoScrollText.ts';
import { installAvatarStyles } from './Avatar.ts';
import { installButtonStyles } from './Button.ts';
import { installCheckBoxStyles } from './CheckBox.ts';
import { installDialogueStyles } from './dialogues/styles.ts';
import { installPathStyles } from './Path.ts';
import { installTextWithIconStyles } from './TextWithIcon.ts';
import { installImageFontStyles } from './text/ImageFont.ts';
import { installLabelStyles } from './text/LabelTTF.ts';
import { installCountDownViewStyles } from './views/CountDownView.ts';
import { installLotteryStyles } from './views/LotteryIcon.ts';
import { installNotificationStyles } from './views/NotificationView.ts';
import { installTileBadgeStyles } from './views/TileBadge.ts';
import { installTimerStyles } from './views/Timer.ts';
import { installTooltipStyles } from './views/Tooltip.ts';

/** The tables of the interface kit's widgets. */
export function installWidgetStyles(): void {
  installAvatarStyles();
  installLabelStyles();
  installImageFontStyles();
  installCheckBoxStyles();
  installTextWithIconStyles();
  installButtonStyles();
  installActorStyles();
  installAutoScrollTextStyles();
  installPathStyles();
  installDialogueStyles();
  installCountDownViewStyles();
  installTimerStyles();
  installNotificationStyles();
  installTooltipStyles();
  installTileBadgeStyles();
  installLotteryStyles();
}
