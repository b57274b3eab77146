/*
 * Adapts the portal's desktop class to phones: before the game starts, it asks the portal for the
 * contents of two bars and puts them around the game. Each dialogue that it overrides ends in a
 * notice and a cancelled result.
 */
import { portals } from '../../boot/config/portals.ts';
import type { MailRuKit } from '../../boot/platform/portalKits.ts';
import { textKey } from '../../boot/resources/names.ts';
import { waitNoMore } from '../../engine/util/callbacks.ts';
import { CODE_CANCELLED, type ResultCallback } from '../../features/social/Social.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { mirvane } from '../../mirvane.ts';
import { MyMailRuSocial } from './MyMailRuSocial.ts';
import { createBar, makeRoomForBars } from './portalBars.ts';

/** Pixels. */
const HEADER = 43;
/**
 * Used twice, for the height of the lower bar and for the room kept free for it, so that both stay
 * equal.
 */
const FOOTER = 27;
/** Milliseconds that the game waits for the bars of the portal. */
const LIMIT = 10_000;

/** My.Mail.Ru on phones. The portal has a bar above the game and one below it, and no dialogues. */
export class MobileMyMailRuSocial extends MyMailRuSocial {
  protected override prepare(kit: MailRuKit, done: () => void): void {
    this.createHeaderAndFooter(kit, waitNoMore(LIMIT, done));
  }

  private createHeaderAndFooter(kit: MailRuKit, done: () => void): void {
    // The portal's reply calls this function by the name given as cb in the request, so it must be
    // in place before the request goes out.
    kit.callhf = (answer) => {
      // An answer that is no record, or lacks a text, gives empty bars, and the start still goes
      // on.
      const fields = new RecordFields(isRecord(answer) ? answer : {});
      const place = `position: absolute; bottom: 0; left: 0; height: ${FOOTER}px`;
      document.body.prepend(createBar(fields.text('header') ?? '', 'position: relative'));
      // The lower bar is fixed to the bottom edge, outside the flow of the page, while the upper
      // one takes its place as the first element.
      document.body.append(createBar(fields.text('footer') ?? '', place));
      makeRoomForBars(HEADER, FOOTER);
      done();
    };
    const { app_id, session_key, mobile_spec } = this.address;
    // The signature is made over the finished request, cb included, so a field added after signing
    // would not be covered by it.
    const request = { method: 'mobile.getCanvas', app_id, session_key, mobile_spec, cb: 'mailru.callhf' };
    const { utils } = kit;
    // Without these helpers there is no way to ask, so the start goes on at once without bars.
    if (utils) utils.apiOverJSONP(portals.mm.api, utils.sign(request));
    else done();
  }

  /**
   * The callback hears CODE_CANCELLED straight away, so a caller that waits for a dialogue is not
   * left hanging.
   */
  private refuse(callback?: ResultCallback): void {
    mirvane.notification.create(textKey('mobileNotAvailable'));
    callback?.(CODE_CANCELLED);
  }

  override inviteFriends(_data: object, callback?: ResultCallback): void {
    this.refuse(callback);
  }

  override request(_data: object, callback?: ResultCallback): void {
    this.refuse(callback);
  }

  override shareDialog(_data: object, callback?: ResultCallback): void {
    this.refuse(callback);
  }
}
