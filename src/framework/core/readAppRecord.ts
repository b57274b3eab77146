import { decodeWebViewData } from '../../engine/util/page.ts';
import { isRecord } from './storage/RecordFields.ts';

/** A record as apps send it. It may hold what proves who the player is: nobody prints it, not even in an error. */
export function readAppRecord(text: string | undefined): Record<string, unknown> | undefined {
  try {
    const record: unknown = JSON.parse(decodeWebViewData(text) || '{}');
    return isRecord(record) ? record : undefined;
  } catch {
    return undefined;
  }
}
