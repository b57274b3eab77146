import { DataLoader } from '../../framework/core/storage/DataLoader.ts';
import { DataLoaderTypes, type RecordName } from '../../framework/core/storage/DataLoaderTypes.ts';
import { isRecord } from '../../framework/core/storage/RecordFields.ts';
import { GameSyncer } from '../../levels/game/GameSyncer.ts';
import { EXPEDITION_SLOT1, EXPEDITION_SLOT2, SLOT_MAIN } from '../../levels/slots.ts';
import { compareForLoading } from '../../merge/game/storedBoard.ts';
import { compactUnits, expandUnits } from '../../merge/pocket/compactUnits.ts';
import { mirvane } from '../../mirvane.ts';
import type { UnitReference } from '../../units/families/StageRecord.ts';
import { sendOrders, takeOrders } from '../monetisation/ledger/keepOrders.ts';

/** What a feature sends; nothing where it does not exist. */
type Extractor = () => unknown;
/** Takes what the server has in place of what the feature holds. */
type Importer = (info: never) => void;

interface Syncer {
  extract: Extractor;
  take: Importer;
}

/**
 * Records that are read anew with each board travel as they are. Where there is none, a `null` says so: the server keeps
 * what it is not told of.
 */
const stored = (name: RecordName, slot: string): Syncer => ({
  extract: () => DataLoader.load(DataLoaderTypes[name] + slot) ?? null,
  take: (info: unknown) => DataLoader.save(DataLoaderTypes[name] + slot, info ?? undefined),
});

const FROM_SERVER = true;

/** Taken over in this order: the player's level comes before his energy, missions before the shops that they open. */
const syncers: Record<string, Syncer> = {
  users: {
    extract: () => {
      const { id, gold, soft, registered, visited, source, channel } = mirvane.user;
      const { progressCompare, progress, level, episode, exp } = mirvane.user;
      return {
        ...{ id, gold, soft, registered, visited, source, channel },
        ...{ progressCompare, progress, level, episode, exp },
      };
    },
    take: (info: object) => {
      // The save of a level is found by the player's, and goes with the game that is given up.
      if (mirvane.config.type !== 'merge') GameSyncer.removeInfo(SLOT_MAIN);
      mirvane.user.updateInfo(info);
    },
  },
  bonuses: {
    extract: () => mirvane.periodicBonus?.getInfo(),
    take: (info) => mirvane.periodicBonus?.updateInfo(info),
  },
  piggybank: {
    extract: () => mirvane.piggyBank?.getInfo(),
    take: (info) => mirvane.piggyBank?.updateInfo(info, FROM_SERVER),
  },
  // The device keeps its own.
  settings: { extract: () => mirvane.settings.getSaveInfo(), take: () => {} },
  serverflags: {
    extract: () => mirvane.serverFlags.getInfo(),
    take: (info) => mirvane.serverFlags.updateInfo(info, false),
  },
  tempgoods: {
    extract: () => mirvane.unlimitedLives.getInfo(),
    take: (info) => mirvane.unlimitedLives.updateInfo(info, FROM_SERVER),
  },
  boosters: {
    extract: () => mirvane.boosters?.getInfo(),
    take: (info) => mirvane.boosters?.updateInfo(info),
  },
  packs: {
    extract: () => mirvane.packManager.getInfo(),
    take: (info) => mirvane.packManager.updateInfo(info),
  },
  dailytasks: {
    extract: () => mirvane.dailyTasks.getInfo(),
    take: (info) => mirvane.dailyTasks.load(info).save(false),
  },
  missions: {
    extract: () => mirvane.missionManager.getInfo(),
    take: (info) => mirvane.missionManager.updateInfo(info, FROM_SERVER),
  },
  subscription: {
    extract: () => mirvane.subscription.getInfo(),
    take: (info) => mirvane.subscription.updateInfo(info, FROM_SERVER),
  },
  forces: {
    extract: () => mirvane.forces.getInfo(),
    take: (info) => mirvane.forces.updateInfo(info),
  },
  competitionstatistics: {
    extract: () => mirvane.competitionStatistics.getInfo(),
    take: (info) => mirvane.competitionStatistics.updateInfo(info, FROM_SERVER),
  },
  userdelete: {
    extract: () => mirvane.userDelete.getInfo(),
    take: (info) => mirvane.userDelete.updateInfo(info),
  },
  growthfund: {
    extract: () => mirvane.growthFund?.getInfo(),
    take: (info) => mirvane.growthFund?.updateInfo(info),
  },
  unitsshop: {
    extract: () => mirvane.unitsShop.getInfo(),
    take: (info) => mirvane.unitsShop.updateInfo(info),
  },
  unitslibrary: {
    extract: () => mirvane.unitsLibrary.getInfo(),
    take: (info) => mirvane.unitsLibrary.updateInfo(info),
  },
  // What is around the levels of other games.
  metha: {
    extract: () => mirvane.meta.getMainObject().getInfo?.(),
    take: (info) => mirvane.meta.getMainObject().updateInfo?.(info),
  },
  // The server of the cups knows nobody's reward.
  cups: stored('CUPS_PAID', ''),
  payments: { extract: sendOrders, take: takeOrders },
  paymentshistory: {
    extract: () => mirvane.paymentsHistory.getInfo(),
    take: (info) => mirvane.paymentsHistory.updateInfo(info),
  },
};

for (const slot of [SLOT_MAIN, EXPEDITION_SLOT1, EXPEDITION_SLOT2]) {
  syncers[`lives${slot}`] = {
    extract: () => mirvane.livesBySlots[slot]?.getInfo(),
    take: (info) => mirvane.livesBySlots[slot]?.updateInfo(info, FROM_SERVER),
  };
  syncers[`games${slot}`] = {
    extract: () => GameSyncer.getInfo(slot) ?? null,
    take: (info) => (info === null ? GameSyncer.removeInfo(slot) : GameSyncer.saveInfo(info)),
  };
  syncers[`workers${slot}`] = stored('WORKERS', slot);
  syncers[`quests${slot}`] = stored('QUESTS', slot);
  syncers[`fogs${slot}`] = stored('FOGS', slot);
  if (slot !== EXPEDITION_SLOT1) syncers[`harvested${slot}`] = stored('HARVESTED', slot);
  syncers[`pocket${slot}`] = {
    extract: () => ({ units: compactUnits(listPocket(slot)) }),
    take: (info) => takePocket(slot, info),
  };
}

/** By families, which makes the text shorter. Where it ends before the pocket does, the heroes are in it. */
function listPocket(slot: string): UnitReference[] {
  const units = mirvane.pockets[slot]?.listUnits() ?? [];
  return units.sort(compareForLoading);
}

/** The pocket lives as long as the program: what it holds would be written over its record. */
function takePocket(slot: string, info: unknown): void {
  const units = isRecord(info) && typeof info.units === 'string' ? info.units : '';
  DataLoader.save(DataLoaderTypes.POCKET + slot, { bubbles: expandUnits(units) });
  mirvane.pockets[slot]?.load();
}

const entriesOf = <T>(read: (syncer: Syncer) => T) =>
  Object.fromEntries(Object.entries(syncers).map(([key, syncer]) => [key, read(syncer)]));

/**
 * All that travels between the device and the server, by the keys under which features mark their changes. The units
 * of each board join when their texts are kept.
 */
export const CustomSyncers = {
  extractors: entriesOf(({ extract }) => extract) as Record<string, Extractor>,
  importerData: entriesOf(({ take }) => take) as Record<string, Importer>,
};
