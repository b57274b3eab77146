import type { TestPayment } from './askServer.ts';

/** A person of a network that does not exist. */
export interface TestPerson {
  id: string;
  firstName: string;
  lastName: string;
  picture: string;
}

export interface TestDialogue {
  title: string;
  text: string;
  /** The address of what would be posted. */
  picture?: string;
}

/** What a stand-in plays: who sits there, whom he knows, and what he makes of the portal's dialogues. */
export interface PortalScript {
  player: TestPerson;
  /** Proves to the game's server that it is he. */
  token: string;
  /** The portal knows who he is. */
  isKnown: boolean;
  /** They have the game. */
  friends: readonly TestPerson[];
  invitable: readonly TestPerson[];
  /** He accepts, declines, or never answers. */
  ask(dialogue: TestDialogue, onAnswer: (isAccepted: boolean) => void): void;
  /** He buys something, or not. Its key in the catalogue names it; the payment may have its number already. */
  buy(product: string, onAnswer: (payment: TestPayment | undefined) => void, paymentId?: string): void;
  /** What a kit says at its start may be late, or never come. */
  tell(answer: () => void): void;
}

/** Stands in for a portal: the script that all of them play, in the words of its kit. */
export interface TestPortal {
  /** What the portal writes into the address of the game's page. */
  address?(script: PortalScript): Record<string, string>;
  /** Does to the page what the script of the kit does. */
  install?(script: PortalScript): void;
  /** Answers for the game's server, or for that of the portal. */
  serve?(script: PortalScript, path: string, data: Record<string, unknown>): unknown;
}

const everybody = ({ player, friends, invitable }: PortalScript) => [player, ...friends, ...invitable];

/** In the order in which they are asked for. */
export function findPeople(script: PortalScript, ids: unknown): TestPerson[] {
  const wanted = Array.isArray(ids) ? ids.map(String) : String(ids).split(',');
  return wanted.flatMap((id) => everybody(script).find((person) => person.id === id) ?? []);
}

export const listIds = (people: readonly TestPerson[]) => people.map(({ id }) => id);
export const nameOf = ({ firstName, lastName }: TestPerson) => `${firstName} ${lastName}`;
export const namesOf = (script: PortalScript, ids: unknown) => findPeople(script, ids).map(nameOf).join(', ');
