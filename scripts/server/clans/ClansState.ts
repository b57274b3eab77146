/** A player in a clan. The made-up ones have a name here, all others tell theirs themselves. */
export interface Member {
  id: string;
  /** From 0. */
  level: number;
  name?: string;
}

export interface StoredClan {
  id: string;
  name: string;
  emblem: number;
  requiredLevel: number;
  /** Whoever has been here for longest owns the clan. */
  members: Member[];
}

/** Something that one player gives to another, who collects it once. */
export interface Present {
  id: number;
  from: string;
  to: string;
  isCollected: boolean;
}

export interface StoredMessage {
  id: number;
  clan: string;
  type: number;
  date: number;
  author: string;
  /** Energy for the author, or what he has left for the others. */
  presents: Present[];
  /** What is in each of them. */
  coins?: number;
}

/** All that the local server knows of clans. */
export interface ClansState {
  clans: StoredClan[];
  messages: StoredMessage[];
  /** The highest number that a clan, a message or a present has. */
  lastNumber: number;
  /** Players who were put into a clan as they came. Whoever leaves it then stays outside. */
  welcomed: string[];
  /** Those whom no network knows. Others must not learn their ids, and know them by their places in this list. */
  guests: string[];
}

const NAMES = ['Ada', 'Bruno', 'Chiyo', 'Dmitri', 'Edda', 'Femi', 'Greta', 'Hugo', 'Inés', 'Jun', 'Kofi'];

function makeClan(id: number, name: string, requiredLevel: number, size: number): StoredClan {
  const members = Array.from({ length: size }, (_, index) => ({
    id: `islander${id}-${index}`,
    name: NAMES[(id * 3 + index) % NAMES.length],
    level: requiredLevel + ((index * 7) % 12),
  }));
  return { id: String(id), name, emblem: id, requiredLevel, members };
}

/** The first clan waits for the players of this machine. */
export function beginClans(): ClansState {
  const clans = [
    makeClan(1, 'Lighthouse', 8, 0),
    makeClan(2, 'Early Birds', 8, 31),
    makeClan(3, 'Full House', 8, 50),
    makeClan(4, 'Old Masters', 40, 23),
    makeClan(5, 'Sleepy Snails', 10, 12),
    makeClan(6, 'Honey & Thyme', 15, 44),
    makeClan(7, 'Treehouse', 8, 3),
  ];
  return { clans, messages: [], lastNumber: clans.length, welcomed: [], guests: [] };
}
