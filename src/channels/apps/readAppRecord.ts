import { decodeWebViewData } from '../../engine/util/page.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';

/** A record as apps send it. It may hold what proves who the player is: nobody prints it. */
export function readAppRecord(text: string | undefined): RecordFields {
  try {
    const record: unknown = JSON.parse(decodeWebViewData(text) || '{}');
    if (isRecord(record)) return new RecordFields(record);
  } catch {
    console.log('The app has sent no record');
  }
  return new RecordFields({});
}
