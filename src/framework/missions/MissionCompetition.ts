/** The player among his rivals, as a mission asks for them. */
export interface MissionCompetition {
  player: { amount: number };
  /** By names; each is told whose result has changed. */
  onChangeResultsListeners: Map<string, (id: string | number) => void>;
  onChangePlaceListener: () => void;
  /** Rivals may score at once. */
  start(): void;
  stop(): void;
  /** The player's place, from 0. */
  calcPlace(): number;
  updatePlayerResult(id: string | number, result: number): void;
  /** Since the player last saw the table. */
  hasPlaceChanged(): boolean;
  updateShownPlace(): void;
}
