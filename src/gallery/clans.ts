/*
 * Runs the clan windows without a remote server: requests are answered in the page from a state
 * made afresh for each visit. A build first replaces the client and the clan objects in mirvane,
 * then lets a prepare function fill the state through the same rules, and only then opens a
 * window. That order matters, because the prepare functions use the objects that were just put
 * there. A cleaner on the stage puts the client and the level back and removes the clan objects
 * when the section is left.
 */
import { answerAtOnce } from '../../scripts/server/clans/answerAtOnce.ts';
import { beginClans } from '../../scripts/server/clans/ClansState.ts';
import { host } from '../engine/host.ts';
import type { Node } from '../engine/Node.ts';
import { ONE_HOUR, ONE_MINUTE } from '../engine/util/intervals.ts';
import { Clan } from '../features/clans/Clan.ts';
import { MESSAGE_TYPE_ENERGY, PHRASE_TYPES } from '../features/clans/ClansConfig.ts';
import { clanServices } from '../features/clans/clanServices.ts';
import { AddClanWindow } from '../features/clans/windows/AddClanWindow.ts';
import { ClanInformationWindow } from '../features/clans/windows/ClanInformationWindow.ts';
import { ClansCupWindow } from '../features/clans/windows/ClansCupWindow.ts';
import { installClanStyles } from '../features/clans/windows/styles.ts';
import { SubscriptionWindow } from '../features/shop/subscription/SubscriptionWindow.ts';
import type { RestClient } from '../framework/core/RestClient.ts';
import { CupsConfig } from '../levelgames/cups/CupsConfig.ts';
import { createCups, stopCups } from '../levelgames/cups/createCups.ts';
import { mirvane } from '../mirvane.ts';
import { useCupServer } from './cups/useCupServer.ts';
import type { GallerySection } from './GallerySection.ts';
import { prepareForWindows, windowSection } from './windows.ts';

/** Seconds. */
const ANSWER = 0.2;
/**
 * The phrases in joinClan come from islander7-1, islander7-2 and the player, so this member
 * appears there only through a request for energy, help and a gift.
 */
const FRIEND = 'islander7-0';

/**
 * Asks the local rules directly and gets the answer at once, without the delay that the game's own
 * requests have. The last argument is how many milliseconds ago it is to have happened.
 */
type Ask = (path: string, body: object, ago?: number) => unknown;

/** The rules of the local server in the page itself, for this section alone. */
function openClans(stage: Node): Ask {
  // Kept before they are replaced below, for the cleaner to put back.
  const { flags, restClient, user } = mirvane;
  const { level } = user;
  const state = beginClans();
  // The rules read their time through world.now, which takes this off the clock. Each ask sets it
  // anew, to 0 if no age is given, so a message from three hours ago doesn't date the next request
  // back as well.
  let ago = 0;
  const world = { now: () => host.now() - ago, getProfile: () => ({}) };
  const ask: Ask = (path, body, time = 0) => {
    ago = time;
    return answerAtOnce(state, path, body, world);
  };
  // By the same clock as those who wait for it, and nothing once the section was left.
  const answer: RestClient['post'] = (path, data = {}, onSuccess = () => {}) =>
    void stage.scheduleOnce(() => onSuccess(ask(path, data)), ANSWER);
  // Both methods lead to the same function, so the rules see only the path and the body. The
  // request is carried out when the delay is over, not when it is sent.
  mirvane.restClient = { getBase: () => '', sendRaw() {}, get: answer, post: answer };
  flags.norest = false;
  user.level = 11;
  mirvane.userClan = clanServices.createUserClan();
  mirvane.clans = clanServices.createClans();
  mirvane.clanMessages = clanServices.createMessages();
  // stopCups is called whichever section was open, so one that creates cups needs no cleaner of
  // its own.
  stage.addCleaner(() => {
    flags.norest = true;
    user.level = level;
    Object.assign(mirvane, { restClient, userClan: undefined, clans: undefined, clanMessages: undefined });
    stopCups();
  });
  return ask;
}

/** A small clan in which much has been said. */
function joinClan(ask: Ask): void {
  const userId = mirvane.user.id;
  const clanId = '7';
  const say = (player: string, type: number, ago: number) =>
    (ask('/clans/message/create', { userId: player, clanId, type }, ago) as { messageId: number }).messageId;
  // Joining comes first, since all that follows is said and given inside this clan.
  ask('/clans/join', { userId, clanId, userRating: 12 });
  // The phrases are gone through twice, oldest first. Every third one is the player's own: index 0
  // is his, 30 hours old, and index 4 belongs to islander7-1, 26 hours old. More than 30 of them
  // would reach into the future.
  for (const [index, type] of [...PHRASE_TYPES, ...PHRASE_TYPES].entries())
    say(index % 3 ? `islander7-${index % 3}` : userId, type, (30 - index) * ONE_HOUR);
  say(FRIEND, MESSAGE_TYPE_ENERGY, 3 * ONE_HOUR);
  // The id of this request is needed below, where two members send their help for it.
  const own = say(userId, MESSAGE_TYPE_ENERGY, 2 * ONE_HOUR);
  for (const friend of [FRIEND, 'islander7-1'])
    ask('/clans/message/sendhelp', { userId: friend, messageId: own });
  ask('/clans/gift', { userId: FRIEND, clanId, data: { purchase: 'gold6000' } }, ONE_HOUR);
  say('islander7-2', PHRASE_TYPES[1]!, 20 * ONE_MINUTE);
  // Comes last, so that the player's clan is read with everything that was done to it above.
  mirvane.userClan!.update(ask(`/clans/userclan/${userId}`, {}));
}

/** As the button of the toolbar opens them. */
const visit = (name: string, prepare: (ask: Ask) => void): GallerySection => ({
  name,
  build(stage) {
    prepare(openClans(stage));
    prepareForWindows(stage);
    // Read only after openClans, which has just put a new clans object into mirvane.
    const { clans, meta } = mirvane;
    const action = (done: () => void) => meta.openWindow(done, () => clans!.visit());
    meta.displayIfFree({ focus: name, control: 'MenuBarGoldItem', action });
  },
});

const clanSection = (
  name: string,
  prepare: (ask: Ask) => void,
  open: () => { open(): unknown },
): GallerySection => ({
  name,
  build(stage) {
    installClanStyles();
    // The state must be ready before the window is made, as some windows show what prepare has set
    // up.
    prepare(openClans(stage));
    return windowSection(name, open).build(stage);
  },
});

/** A cup of clans that are all played by this script. It ends while it is looked at, and then the next one begins. */
function beginCup(ask: Ask): void {
  const clans = ask('/clans/listtop', {}) as { clanId: string; name: string; emblem: number }[];
  const { players } = ask('/clans/claninfo/2', {}) as { players: { id: string; name: string }[] };
  // Nine and a half of ten minutes are over, so half a minute is left, and a minute's pause
  // follows.
  const time = { begin: host.now() - 9.5 * ONE_MINUTE, duration: 10 * ONE_MINUTE, pause: ONE_MINUTE };
  // The third of the list is the player and is taken out of the rivals. Paces are given before
  // that, by place in the full list: 95, 82, then 56 for the fourth, with 69 left out. The list
  // needs at least three entries.
  const compete = (rivals: readonly { id: string; name: string; avatar?: string }[]) => ({
    ...{ ...time, playerId: rivals[2]!.id, stars: { 1: 700 } },
    rivals: rivals
      .map((rival, index) => ({ ...rival, pace: 95 - 13 * index }))
      .filter((_, index) => index !== 2),
  });
  const { clan, claninner } = CupsConfig.TYPES;
  for (const type of [clan, claninner]) type.available = { projectName: mirvane.config.name };
  // The third clan again, the same one that compete takes as the player in the cup of clans.
  mirvane.userClan!.update({ ...clans[2], clanId: clans[2]!.clanId });
  mirvane.environment.setScene('main');
  // It wraps the client that openClans has set, so paths other than those of cups still reach the
  // clan rules. The function it answers isn't needed, because the cleaner of openClans puts back
  // the client from before both.
  useCupServer({
    clan: compete(clans.map(({ clanId: id, name, emblem }) => ({ id, name, avatar: String(emblem) }))),
    claninner: compete(players.slice(0, 7)),
  });
  // Only now, when the server, the types and the player's clan are all in place.
  createCups();
}

/**
 * For sections that need nothing beyond the fresh state.
 */
const alone = () => {};
/** This page's channel has no clans of its own. */
const openClanShops = () => void Object.assign(mirvane.clans!, { isAvailable: () => true });
const visited = (id: string) => new Clan().update({ id });

export const clanSections: GallerySection[] = [
  visit('clan', joinClan),
  visit('clans', alone),
  clanSection('clan-information', alone, () => new ClanInformationWindow(visited('5'))),
  clanSection('clan-cup', beginCup, () => new ClansCupWindow()),
  clanSection('clan-subscription', openClanShops, () => new SubscriptionWindow()),
  clanSection('clan-form', alone, () => new AddClanWindow()),
];
