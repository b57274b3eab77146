import { styles } from '../../../boot/base/styles.ts';
import { operator } from '../../../boot/config/operator.ts';
import { openPage } from '../../../boot/shortcuts.ts';
import type { Node } from '../../../engine/Node.ts';
import { HORIZONTAL } from '../../../framework/ui/kit/constants.ts';
import { generateTTFText } from '../../../framework/ui/kit/texts.ts';
import { Layout } from '../../../framework/ui/Layout.ts';
import { createTextLink } from './createTextLink.ts';

/** What the operator has to say about a purchase that goes on by itself, as far as he has pages for it. */
export function createTerms(): Node | undefined {
  const { termsUrl, privacyUrl } = operator;
  const terms = termsUrl && createTextLink('Terms.TermsOfService', () => openPage(termsUrl));
  const privacy = privacyUrl && createTextLink('Terms.PrivacyPolicy', () => openPage(privacyUrl));
  const and = terms && privacy && generateTTFText('Terms.and', styles.FONTS.TERMS_TEXT);
  const pieces = [terms, and, privacy].map((piece) => piece || undefined);
  if (!terms && !privacy) return undefined;
  return Layout.create(pieces, {
    direction: HORIZONTAL,
    margin: styles.SubscriptionWindow.termsMargin,
    y: 0,
  });
}
