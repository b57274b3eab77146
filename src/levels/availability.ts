/*
 * Decides whether a feature is open to the player by a rule of optional conditions. A more
 * specific rule nested in it is looked up first and judged in its place; otherwise the conditions
 * are checked against the configuration, the platform, the running game and the player, and all
 * must hold. An empty rule is open to a player of level 0 or above.
 */
import { host } from '../engine/host.ts';
import { toArray } from '../engine/util/collections.ts';
import { parseInterval } from '../engine/util/intervals.ts';
import type { Availability } from '../framework/core/Availables.ts';
import { mirvane } from '../mirvane.ts';
import { Game } from './Game.ts';

export interface AvailabilityOptions {
  /** Whatever the player's level is. */
  ignoreProgress?: boolean;
}

function isOneOf<T>(allowed: T | readonly T[] | undefined, value: T): boolean {
  // A condition that the rule does not name sets no limit.
  return allowed === undefined || toArray(allowed).includes(value);
}

/** The rule that the project, its variant or the platform has in place of this one. */
function findOwnRule(rule: Availability): Availability | undefined {
  const { config, platform } = mirvane;
  const { name: project, subtype = '' } = config;
  // The first match wins, so a rule for the project goes before one for its variant, and that
  // before one for the platform.
  const name = [project, subtype, platform.source].find((each) => Object.hasOwn(rule, each));
  return name === undefined ? undefined : rule[name as 'xsolla'];
}

export function isAvailable(rule: Availability = {}, options: AvailabilityOptions = {}): boolean {
  const own = findOwnRule(rule);
  // Nothing is merged: a level asked for in the outer rule does not count once an own rule is
  // found.
  if (own) return isAvailable(own, options);
  const { config, flags, meta, platform, settings, user } = mirvane;
  const { registeredDate, registered, fogId, level = 0 } = rule;
  // Debug mode lifts these three conditions and no others; a disabled rule stays closed there too.
  if (!config.debugMode) {
    if (rule.debugMode) return false;
    if (registeredDate && user.registered < Date.parse(registeredDate)) return false;
    if (registered && host.now() - user.registered < parseInterval(registered)) return false;
  }
  return (
    !rule.disabled &&
    isOneOf(rule.projectName, config.name) &&
    isOneOf(rule.types, config.type) &&
    (rule.meta === undefined || isOneOf(rule.meta, meta.getType())) &&
    isOneOf(rule.source, platform.source) &&
    (!rule.language || rule.language === settings.language) &&
    !(rule.payments && flags.videoAdsMainMonetization) &&
    (!fogId || Boolean(Game.currentGame?.fogs.isOpened(fogId))) &&
    (options.ignoreProgress || user.getFloatLevel() >= level)
  );
}
