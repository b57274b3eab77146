import { PersonsLibrary } from '../../ui/persons/PersonsLibrary.ts';
import { findPerson } from '../findPerson.ts';
import { FeastMissionWindow } from './FeastMissionWindow.ts';

const GOLD_AND_ENERGY = ['MenuBarGoldItem', 'MenuBarLivesItem'];

export class LivesFeastMissionWindow extends FeastMissionWindow {
  protected readonly person = findPerson('warlock', 'happy');
  protected readonly controls = [...GOLD_AND_ENERGY, 'MenuBarWorkersItem'];
}

export class SoftFeastMissionWindow extends FeastMissionWindow {
  protected readonly person = findPerson('worker', 'happy');
  protected readonly controls = [...GOLD_AND_ENERGY, 'MenuBarCoinsItem'];
}

export class KrakenFeastMissionWindow extends FeastMissionWindow {
  protected readonly person = {
    left: findPerson('knight', 'happy'),
    right: PersonsLibrary.hasRole('kraken') ? findPerson('kraken') : undefined,
  };
  protected readonly controls = [...GOLD_AND_ENERGY, 'MenuBarCoinsItem'];
}
