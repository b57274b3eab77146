/*
 * Gathers the events of one turn for the game's server and passes some of them on to advertising
 * and analytics services. logEvent fills a pool and starts a zero-delay timer, whose callback
 * posts the whole pool with data on the player. The outside services are told at once, within the
 * call, under names that the tables translate. The pool and the timer id are reset together, so
 * the next event starts a new batch.
 */
import { EVENTS } from '../boot/base/events.ts';
import { system } from '../boot/native/system.ts';
import { host, type TimerId } from '../engine/host.ts';
import { mirvane } from '../mirvane.ts';
import { Game } from './Game.ts';

const { EARN, GENERAL, SPENT, TARGET_FOR_BUYING } = EVENTS;

type Parameters = Readonly<Record<string, unknown>>;

const LONGEST_NAME = 40;

/** What the services that measure advertising are told, too. */
const externalEvents = new Set<string>([
  ...Object.values(GENERAL),
  ...Object.values(TARGET_FOR_BUYING),
  ...[SPENT.HARD, EARN.HARD],
]);

/** The server learns of levels from the player's record. */
const IGNORED_EVENTS: readonly string[] = [GENERAL.LEVEL_UP];

/** Their names at Facebook, and of their parameters there those of the game. */
const FACEBOOK_EVENTS: Record<string, [name: string, parameters?: Record<string, string>]> = {
  [GENERAL.TUTORIAL_COMPLETE]: ['fb_mobile_tutorial_completion'],
  [GENERAL.LEVEL_UP]: ['fb_mobile_level_achieved', { fb_level: 'level' }],
  [SPENT.HARD]: ['fb_mobile_spent_credits', { value: 'value' }],
};

/**
 * A name without an entry here is passed on as it is.
 */
const GOOGLE_EVENTS: Record<string, string> = {
  [SPENT.HARD]: 'spend_virtual_currency',
  [EARN.HARD]: 'earn_virtual_currency',
};

/** Tells the game's server what is played, and others what concerns them. */
export class EventsLogger {
  private pool: { name: string; parameters: Parameters }[] = [];
  private sending: TimerId | undefined;

  logEvent(name: string, parameters: Parameters = {}): void {
    if (mirvane.flags.noLogEvents) return;
    if (name.length > LONGEST_NAME)
      console.warn(
        `WARN: Invalid event name: ${name}!. It must be between 1 and 40 characters, and must be contain only alphanumerics, , - or spaces, starting with alphanumeric or _.`,
      );
    // This check concerns the server alone: an ignored level-up still goes to the outside services
    // below.
    if (!IGNORED_EVENTS.includes(name)) {
      this.pool.push({ name, parameters });
      // The first event of a turn starts the timer and later ones find its id, so a batch has one
      // post.
      this.sending ??= host.setTimeout(() => this.sendEvents(), 0);
    }
    // Each way to spend gold has an event of its own.
    const common = name.startsWith('hard-') ? SPENT.HARD : name;
    // With hard-chest the server gets that name, while the others get the common one for spending
    // gold.
    if (externalEvents.has(common)) logOutside(common, parameters);
  }

  getBaseParameters(): Parameters {
    // Read when the batch leaves, not when an event was logged, so all events of a batch share one
    // level and episode. Without a user or an environment the fields that depend on them are
    // undefined.
    const { config, environment, platform, user } = mirvane;
    return {
      id: user?.id,
      level: config.type === 'merge' ? user?.level : environment?.levelNo,
      episode: environment?.episodeNo,
      hash: Game.currentGame?.level?.hash,
      source: platform.source,
    };
  }

  /** All that was logged in one turn goes together. */
  private sendEvents(): void {
    const { pool } = this;
    // A new array is set before the post, so whatever is logged from here on belongs to the next
    // batch. A batch whose post fails is reported on the console and not put back.
    this.pool = [];
    this.sending = undefined;
    // Names and params keep the same order: the server can match the second name with the second
    // entry.
    const events = pool.map(({ name }) => name).join(',');
    console.log(`Sending events - ${events}`);
    mirvane.restClient.post(
      '/events/',
      { ...this.getBaseParameters(), events, params: pool.map(({ parameters }) => parameters) },
      undefined,
      () => console.log(`Failure event - ${events}`),
    );
  }
}

function logOutside(name: string, parameters: Parameters): void {
  const { adjust, firebase, nativeFbEventsLogger, social } = mirvane;
  adjust?.logEvent(name);
  firebase?.logEvent(GOOGLE_EVENTS[name] ?? name, parameters);
  const event = forFacebook(name, parameters);
  // The Facebook form serves two receivers: the native logger inside the app, and the social
  // network where it offers logEvent.
  if (system.isNative) nativeFbEventsLogger?.logEvent(...event);
  social?.logEvent?.(...event);
}

function forFacebook(name: string, parameters: Parameters): [string, Parameters] {
  const known = FACEBOOK_EVENTS[name];
  // A known event keeps just the parameters listed for it, so level 5 becomes fb_level 5 and a
  // finished tutorial has none. Other events keep all of theirs with a prefix, except value:
  // currency turns into fb_currency.
  const entries = known
    ? Object.entries(known[1] ?? {}).map(([theirs, ours]) => [theirs, parameters[ours]])
    : Object.entries(parameters).map(([key, value]) => [key === 'value' ? key : `fb_${key}`, value]);
  return [known?.[0] ?? name, Object.fromEntries(entries)];
}
