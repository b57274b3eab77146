import { isLocalhost } from '../../boot/address.ts';
import { EVENTS } from '../../boot/base/events.ts';
import { type Late, late } from '../../boot/resources/lateScripts.ts';
import { loadingHooks } from '../../boot/resources/loadingHooks.ts';
import { host } from '../../engine/host.ts';
import { parseInterval } from '../../engine/util/intervals.ts';
import { Availables } from '../../framework/core/Availables.ts';
import { isRecord, RecordFields } from '../../framework/core/storage/RecordFields.ts';
import { WaitWindow } from '../../framework/ui/windows/WaitWindow.ts';
import { mirvane } from '../../mirvane.ts';
import { Clan } from './Clan.ts';
import { ClansConfig } from './ClansConfig.ts';
import { getShownLevel } from './getShownLevel.ts';
import { type Outcome, request, requestAndWait, tellFailure, tellRefusal } from './requests.ts';

/** Players from this level on see nothing of clans. */
const LAST_LEVEL = 100;
/** The player sees that something was looked for. */
const LEAST_SEARCH = parseInterval('1 second');
const NAME_IS_TAKEN = 'ER_DUP_ENTRY';

const windows = late(
  async () => {
    const { prepareLateScripts } = loadingHooks;
    const [module] = await Promise.all([import('./windows/index.ts'), prepareLateScripts()]);
    // The theme changes fonts anew with the tables of other windows.
    module.installClanStyles();
    return module;
  },
  () => mirvane.clans?.isAvailable() === true,
);

const noConnection = late(() => import('../../framework/ui/windows/NoConnectionWindow.ts'));
const tellNoConnection = () => noConnection(({ NoConnectionWindow }) => new NoConnectionWindow().open());

export interface ClanForm {
  /** The one that is changed; without it a new clan is founded. */
  clanId?: string;
  name: string;
  emblem: number;
  requiredLevel: number;
}

function openNoConnection(...why: unknown[]): void {
  console.log('The clan cannot be reached', ...why);
  mirvane.meta.openAnytime('NoConnectionWindow', tellNoConnection);
}

const readClans = (answer: unknown): Clan[] | undefined =>
  Array.isArray(answer) ? answer.filter(isRecord).map((record) => new Clan().update(record)) : undefined;

/** Finds clans, founds them, and leads the player in and out. */
export class Clans {
  private top: readonly Clan[] = [];
  /** What was found last. */
  list: readonly Clan[] = [];
  /** Set by whoever shows the list. */
  onClansListRefreshed: () => void = () => {};

  /** Whether the player sees anything of clans: only members do, and only where the server speaks with him. */
  isAvailable(): boolean {
    const { flags, user, userClan } = mirvane;
    if (flags.norest) return false;
    const isInReach = user.level < LAST_LEVEL || isLocalhost();
    return isInReach && userClan?.id !== undefined && user.checkAvailable(Availables.CLANS);
  }

  // ---- windows

  /** The player's clan as it is now, or the way into one. The answer opens it. */
  openCup(): Late {
    return windows(({ ClansCupWindow }) => new ClansCupWindow().open());
  }

  visit(): Promise<() => unknown> {
    const userClan = mirvane.userClan!;
    return new Promise((answer) => {
      const show = () =>
        answer(() =>
          userClan.id === undefined
            ? windows(({ ClansWindow }) => new ClansWindow().open())
            : windows(({ MyClanWindow }) => new MyClanWindow().open()),
        );
      userClan.load(
        () => (userClan.id === undefined ? this.search(undefined, show) : show()),
        () => answer(tellNoConnection),
      );
    });
  }

  /** The player has found his place: he sees it, and nothing of the way there. */
  private arrive(record: unknown): void {
    mirvane.userClan!.update(record);
    const open = () =>
      windows(({ MyClanWindow }) => {
        new MyClanWindow().open();
        mirvane.windows.closeBottomWindows();
      });
    mirvane.meta.openAnytime('MyClanWindow', open);
  }

  // ---- looking for a clan

  updateTop(onSuccess: () => void, onFailure: () => void): void {
    const { flags, restClient } = mirvane;
    if (flags.norest) {
      onSuccess();
      return;
    }
    const take = (answer: unknown) => {
      const clans = readClans(answer);
      this.top = clans ?? this.top;
      if (clans) onSuccess();
      else onFailure();
    };
    restClient.get('/clans/listtop', undefined, take, onFailure);
  }

  /** With the player's own as it was last loaded. */
  listTop(): readonly Clan[] {
    const userClan = mirvane.userClan!;
    const all = this.top.map((clan) => (clan.isUserClan() ? userClan : clan));
    if (userClan.id !== undefined && !all.includes(userClan)) all.push(userClan);
    return all.sort((a, b) => b.rating - a.rating);
  }

  /** Without a name the server proposes some. */
  search(name: string | undefined, onDone: () => void = () => {}): void {
    let open = 2;
    const finish = () => {
      if (--open > 0) return;
      WaitWindow.hide();
      onDone();
    };
    WaitWindow.show();
    host.setTimeout(finish, LEAST_SEARCH);
    this.updateList(name, finish);
  }

  private updateList(name: string | undefined, onDone: () => void): void {
    const { flags, restClient } = mirvane;
    if (flags.norest) {
      onDone();
      return;
    }
    const take = (answer: unknown) => {
      const clans = readClans(answer);
      this.list = clans ?? this.list;
      onDone();
      if (clans) this.onClansListRefreshed();
    };
    restClient.post('/clans/list', { name }, take, onDone);
  }

  // ---- coming and going

  /** The gold goes only for a clan that the server has taken. */
  create({ clanId, name, emblem, requiredLevel }: ClanForm): void {
    const { user } = mirvane;
    const price = clanId === undefined ? ClansConfig.CREATION_PRICE : ClansConfig.EDITING_PRICE;
    const pay = () => user.payHard(EVENTS.SPENT.CLAN, price);
    if (!user.canTakeHard(price)) {
      pay();
      return;
    }
    const form = { userId: user.id, name, emblem, rating: getShownLevel(), requiredLevel };
    requestAndWait(clanId === undefined ? '/clans/create' : '/clans/edit', form, {
      onSuccess: (record) => {
        this.arrive(record);
        pay();
      },
      onRefused: (error) => {
        if (isRecord(error) && error.code === NAME_IS_TAKEN) tellRefusal('ClanErrors.duplicateNames');
        else openNoConnection(error);
      },
      onFailure: openNoConnection,
    });
  }

  addUserToClan(userId: string, clanId: string, outcome: Outcome): void {
    requestAndWait('/clans/join', { userId, clanId, userRating: getShownLevel() }, outcome);
  }

  join(clanId: string, onRefused: () => void = () => {}): void {
    this.addUserToClan(mirvane.user.id, clanId, {
      onSuccess: (record) => this.arrive(record),
      onRefused: (error) => {
        tellRefusal(error);
        onRefused();
      },
      onFailure: () => {
        openNoConnection();
        onRefused();
      },
    });
  }

  /** Into a clan that the server chooses. */
  autofit(): void {
    requestAndWait(
      '/clans/autofit/',
      { userRating: getShownLevel() },
      {
        onSuccess: (answer) => {
          const clanId = new RecordFields(answer).text('clanId');
          if (clanId) this.join(clanId);
        },
        onFailure: () => {},
      },
    );
  }

  leave(): void {
    const userClan = mirvane.userClan!;
    requestAndWait(
      '/clans/leave',
      { userId: mirvane.user.id, clanId: userClan.id },
      {
        readsNothing: true,
        onSuccess: () => {
          userClan.update({});
          mirvane.clanMessages!.loadMessages();
          mirvane.windows.closeAll();
        },
        onFailure: openNoConnection,
      },
    );
  }

  /** Every other member gets something of the player's purchase. */
  sendGift(data: { purchase: string }): void {
    request(
      '/clans/gift',
      { userId: mirvane.user.id, clanId: mirvane.userClan!.id, data },
      {
        readsNothing: true,
        onSuccess: () => {
          mirvane.clanMessages!.isGiftSent = true;
          mirvane.toolbar.resetByType('clans');
        },
        onFailure: tellFailure,
      },
    );
  }
}
