/*
 * Logs the events of a day on which the player plays, and passes the later days on to the
 * retention events. The game adds its own share through a callback, after the general events and
 * before those on login, payment and retention.
 */
import { EVENTS } from '../../../boot/base/events.ts';
import { logEvent } from '../../../boot/logEvent.ts';
import { system } from '../../../boot/native/system.ts';
import { mirvane } from '../../../mirvane.ts';

const { STATS, TARGET_FOR_BUYING } = EVENTS;

/** The player plays on this day, counted from the registration. */
export function reportDay(day: number, reportGame: () => void): void {
  const { paymentsHistory, playSession, settings, social } = mirvane;
  playSession.endSession();
  logEvent(STATS.DAU);
  logEvent(`${STATS.DAU}_${settings.language}`);
  reportGame();
  if (system.isNative && social.isLoggedIn()) logEvent(`${social.getCode()}_loggedin_dau`);
  if (paymentsHistory.isPayer()) logEvent(STATS.PAYER_DAU);
  // Day 0 covers the first 24 hours after the registration, so retention is told from day 1 on.
  if (day < 1) logEvent(STATS.DAY_1_DAU);
  else reportRetention(day);
}

/** Some days tell how many players have stayed. */
export function reportRetention(day: number): void {
  const key = `RETENTION_${day}`;
  // Day 7 looks for `RETENTION_7`; a day without an entry logs nothing here.
  const event = (STATS as Record<string, unknown>)[key];
  if (typeof event === 'string') {
    logEvent(event);
    mirvane.abTest.allLogEvent(event);
  }
  const target = (TARGET_FOR_BUYING as Record<string, string>)[key];
  if (target) logEvent(target);
}
