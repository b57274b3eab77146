/** The colour of a tone. */
export type Voice =
  /** Soft wooden bar with a quick decay. */
  | 'marimba'
  /** Small bell, long and clear. */
  | 'bell'
  /** Plucked string. */
  | 'pluck'
  /** Breathy flute. */
  | 'flute'
  /** Slow, warm chord tone. */
  | 'pad'
  /** Round low string. */
  | 'bass'
  /** A knock on wood, nearly without pitch. */
  | 'knock'
  /** A breath of air that the pitch colours. */
  | 'air'
  /** Small shaker. */
  | 'shaker';

export interface Note {
  /** Seconds from the start. */
  at: number;
  voice: Voice;
  /** "C4", "F#5". */
  pitch: string;
  /** Where air glides to. */
  to?: string;
  /** Seconds until it is released. */
  length: number;
  /** 0 to 1. */
  gain: number;
  /** -1 left to 1 right. */
  pan?: number;
}

/** A sound as its score. The whole game is in D major, so that everything goes with everything. */
export interface Sound {
  notes: Note[];
  /** Seconds in all, with what rings on. */
  length: number;
  /** How much of the room is heard, 0 to 1. */
  room: number;
}

/** The sounds of one bundle. */
export interface SoundSet {
  bundle: string;
  sounds: Record<string, Sound>;
}
