import { findPerson } from '../findPerson.ts';
import { FeastMissionWindow } from './FeastMissionWindow.ts';

const GOLD_AND_ENERGY = ['MenuBarGoldItem', 'MenuBarLivesItem'];

export class LivesFeastMissionWindow extends FeastMissionWindow {
  protected readonly look = {
    person: findPerson('warlock', 'happy'),
    controls: [...GOLD_AND_ENERGY, 'MenuBarWorkersItem'],
  };
}

export class SoftFeastMissionWindow extends FeastMissionWindow {
  protected readonly look = {
    person: findPerson('worker', 'happy'),
    controls: [...GOLD_AND_ENERGY, 'MenuBarCoinsItem'],
  };
}

export class KrakenFeastMissionWindow extends FeastMissionWindow {
  protected readonly look = {
    person: findPerson('knight', 'happy'),
    controls: [...GOLD_AND_ENERGY, 'MenuBarCoinsItem'],
  };
}
