import { answerAtOnce } from '../../scripts/server/clans/answerAtOnce.ts';
import { beginClans } from '../../scripts/server/clans/ClansState.ts';
import type { ClanCupDoor } from '../boot/doors.ts';
import { host } from '../engine/host.ts';
import type { Node } from '../engine/Node.ts';
import { ONE_HOUR, ONE_MINUTE } from '../engine/util/intervals.ts';
import { Clan } from '../features/clans/Clan.ts';
import { MESSAGE_TYPE_ENERGY, PHRASE_TYPES } from '../features/clans/ClansConfig.ts';
import { clanServices } from '../features/clans/clanServices.ts';
import type { ClansRecord } from '../features/clans/rows/ClansRow.ts';
import { AddClanWindow } from '../features/clans/windows/AddClanWindow.ts';
import { ClanInformationWindow } from '../features/clans/windows/ClanInformationWindow.ts';
import { ClansCupWindow } from '../features/clans/windows/ClansCupWindow.ts';
import { installClanStyles } from '../features/clans/windows/styles.ts';
import type { RestClient } from '../framework/core/RestClient.ts';
import { RewardsConfig } from '../framework/rewards/RewardsConfig.ts';
import { mirvane } from '../mirvane.ts';
import type { GallerySection } from './GallerySection.ts';
import { prepareForWindows, windowSection } from './windows.ts';

const ANSWER = 200;
const FRIEND = 'islander7-0';

type Ask = (path: string, body: object, ago?: number) => unknown;

/** The rules of the local server in the page itself, for this section alone. */
function openClans(stage: Node): Ask {
  const { flags, restClient, user } = mirvane;
  const { level } = user;
  const state = beginClans();
  let ago = 0;
  const world = { now: () => host.now() - ago, getProfile: () => ({}) };
  const ask: Ask = (path, body, time = 0) => {
    ago = time;
    return answerAtOnce(state, path, body, world);
  };
  const answer: RestClient['post'] = (path, data = {}, onSuccess = () => {}) =>
    void host.setTimeout(() => onSuccess(ask(path, data)), ANSWER);
  mirvane.restClient = { getBase: () => '', sendRaw() {}, get: answer, post: answer };
  flags.norest = false;
  user.level = 11;
  mirvane.userClan = clanServices.createUserClan();
  mirvane.clans = clanServices.createClans();
  mirvane.clanMessages = clanServices.createMessages();
  stage.addCleaner(() => {
    flags.norest = true;
    user.level = level;
    Object.assign(mirvane, { restClient, userClan: undefined, clans: undefined, clanMessages: undefined });
    Object.assign(mirvane, { clanCup: undefined, clanCupInner: undefined });
  });
  return ask;
}

/** A small clan in which much has been said. */
function joinClan(ask: Ask): void {
  const userId = mirvane.user.id;
  const clanId = '7';
  const say = (player: string, type: number, ago: number) =>
    (ask('/clans/message/create', { userId: player, clanId, type }, ago) as { messageId: number }).messageId;
  ask('/clans/join', { userId, clanId, userRating: 12 });
  for (const [index, type] of [...PHRASE_TYPES, ...PHRASE_TYPES].entries())
    say(index % 3 ? `islander7-${index % 3}` : userId, type, (30 - index) * ONE_HOUR);
  say(FRIEND, MESSAGE_TYPE_ENERGY, 3 * ONE_HOUR);
  const own = say(userId, MESSAGE_TYPE_ENERGY, 2 * ONE_HOUR);
  for (const friend of [FRIEND, 'islander7-1'])
    ask('/clans/message/sendhelp', { userId: friend, messageId: own });
  ask('/clans/gift', { userId: FRIEND, clanId, data: { purchase: 'gold6000' } }, ONE_HOUR);
  say('islander7-2', PHRASE_TYPES[1]!, 20 * ONE_MINUTE);
  mirvane.userClan!.update(ask(`/clans/userclan/${userId}`, {}));
}

/** As the button of the toolbar opens them. */
const visit = (name: string, prepare: (ask: Ask) => void): GallerySection => ({
  name,
  build(stage) {
    prepare(openClans(stage));
    prepareForWindows(stage);
    const { clans, meta } = mirvane;
    const action = (done: () => void) => meta.openWindow(done, () => clans!.visit());
    meta.display({ focus: name, control: 'MenuBarGoldItem', action });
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
    prepare(openClans(stage));
    return windowSection(name, open).build(stage);
  },
});

const CUP_LASTS = 30_000;
const COUNTING = 5000;

/** It ends while it is looked at; then the stars are counted for a moment. */
function makeCup(participants: readonly ClansRecord[]): ClanCupDoor {
  const end = host.now() + CUP_LASTS;
  const cup: ClanCupDoor = {
    isAvailable: () => true,
    wantsToShow: () => true,
    isConnected: () => true,
    isRunning: () => host.now() < end + COUNTING,
    getTimeLeft: () => Math.max(0, end - host.now()),
    listParticipants: () => participants,
    listRewards: () => RewardsConfig.ClanCup,
    getReward: () => undefined,
    receiveReward: (done) => done(),
    onChangedView() {},
    reload() {},
    afterWindowShown() {},
  };
  host.setTimeout(() => cup.onChangedView(), CUP_LASTS + COUNTING);
  return cup;
}

/** A cup of clans that are all played by this script. */
function beginCup(ask: Ask): void {
  const clans = ask('/clans/listtop', {}) as { clanId: string; name: string; emblem: number }[];
  const ranked = <Item>(list: readonly Item[], describe: (item: Item) => object) =>
    list.map((item, index) => ({
      ...{ id: index, place: index + 1, amount: 900 - 120 * index, ...describe(item) },
      player: index === 2 || undefined,
    }));
  const members = (ask('/clans/claninfo/2', {}) as { players: { id: string; name: string }[] }).players;
  mirvane.clanCup = makeCup(ranked(clans, ({ clanId: id, name: text, emblem }) => ({ id, text, emblem })));
  mirvane.clanCupInner = makeCup(ranked(members.slice(0, 7), ({ id, name: text }) => ({ id, text })));
}

const alone = () => {};
const visited = (id: string) => new Clan().update({ id });

export const clanSections: GallerySection[] = [
  visit('clan', joinClan),
  visit('clans', alone),
  clanSection('clan-information', alone, () => new ClanInformationWindow(visited('5'))),
  clanSection('clan-cup', beginCup, () => new ClansCupWindow()),
  clanSection('clan-form', alone, () => new AddClanWindow()),
];
