import { mirvane } from '../../mirvane.ts';
import { tokenOf } from '../testPeople.ts';

/** What a portal hands over for a payment. */
export interface TestPayment {
  paymentId: string;
  /** Proves to the game's server who has paid for what. */
  signature: string;
}

/** Asks the server of this machine, which "npm run server" starts, as whoever plays. */
export async function askServer(path: string, question: object): Promise<unknown> {
  const answer = await fetch(`/zelvora-rest${path}`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', Authorization: tokenOf(mirvane.user) },
    body: JSON.stringify(question),
  });
  if (!answer.ok) throw new Error(`The server answers ${answer.status}`);
  return answer.json();
}

/** The player's money has reached the portal. */
export function payAtServer(
  item: string,
  onPaid: (payment: TestPayment | undefined) => void,
  paymentId?: string,
): void {
  askServer('/testportal/buy/', { player: mirvane.user.id, item, paymentId, time: Date.now() }).then(
    (payment) => onPaid(payment as TestPayment),
    () => {
      console.warn('Nothing can be bought: "npm run server" opens the test portal.');
      onPaid(undefined);
    },
  );
}
