import { throwAsync } from '../engine/util/throwAsync.ts';

/** Puts a text where the player can paste it from; answers whether that worked. */
export async function copyText(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    // Older pages and some apps have no such service, or refuse it.
    return copySelection(text);
  }
}

function copySelection(text: string): boolean {
  const area = document.createElement('textarea');
  area.value = text;
  area.readOnly = true;
  area.style.cssText = 'position: fixed; opacity: 0';
  document.body.append(area);
  try {
    area.select();
    const selected = area.value.slice(area.selectionStart, area.selectionEnd);
    if (selected !== text)
      throwAsync(`Copied invalid value to clipboard original:${text} copied:${selected}`);
    return document.execCommand('copy');
  } catch {
    return false;
  } finally {
    area.remove();
  }
}
