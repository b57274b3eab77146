import { getRequestParameters } from '../../engine/util/page.ts';

const FRAME = 'paymentFrame';

/** The page that has opened this one, or that it stands in, is the game's own. */
function isOwn(other: Window | null): other is Window {
  try {
    return !!other && other.location.host === location.host;
  } catch {
    return false;
  }
}

/** Frames are hidden, not removed: the portal's kit goes on using them. */
function closeFrame(id: string): void {
  let frame = document.getElementById(id);
  if (!frame)
    try {
      frame = window.parent.document.getElementById(id);
    } catch (error) {
      console.log(error);
    }
  if (!frame) return;
  frame.innerHTML = '';
  frame.style.display = 'none';
  for (const name of ['position', 'left', 'top', 'width', 'height']) frame.style.removeProperty(name);
}

/**
 * Two portals lead phones back to the game's page after a payment or a dialogue, in a window or frame of its own. Then
 * the page only hands over what it was told, and closes itself. Answers whether it was such a return.
 */
export function finishReturn(): boolean {
  const { href } = location;
  const has = (text: string) => href.indexOf(text) >= 0;
  const isMobileOK = has('logged_user_id') && has('mob=true');
  const isMobileMM = has('vid=') && has('view=app_mobile');
  if (!isMobileOK && !isMobileMM) return false;
  const { opener, parent } = window;
  const { custom_args: payment = '' } = getRequestParameters();
  if (payment.indexOf('payment') === 0) {
    const message = JSON.stringify(payment.split('='));
    if (opener) {
      opener.postMessage(message, location.origin);
      window.close();
    }
    parent.postMessage(message, location.origin);
    closeFrame(FRAME);
    return true;
  }
  if (isOwn(opener)) {
    window.close();
    return true;
  }
  if (!isMobileOK || parent === window || !isOwn(parent)) return false;
  closeFrame(FRAME);
  return true;
}
