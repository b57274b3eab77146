import { openTestDialog } from '../../boot/native/openTestDialog.ts';
import { payAtServer } from './askServer.ts';
import type { PortalScript, TestPerson } from './TestPortal.ts';

/** Milliseconds. */
const THINKING = 300;

const person = (id: string, firstName: string, lastName: string, face: number): TestPerson => ({
  id,
  firstName,
  lastName,
  picture: `#avatars/face_${face}.png`,
});

/** Whoever sits at the device plays the player, and answers the portal's dialogues himself. */
export function playScript(): PortalScript {
  const script: PortalScript = {
    player: person('7', 'Marta', 'Holm', 1),
    token: 'test',
    isKnown: true,
    friends: [
      person('11', 'Ben', 'Ito', 2),
      person('12', 'Carla', 'Ruiz', 3),
      person('13', 'Dan', 'Moss', 4),
    ],
    invitable: [person('21', 'Eva', 'Lind', 5), person('22', 'Finn', 'Olsen', 6)],
    tell: (answer) => void setTimeout(answer, THINKING),
    ask({ title, text, picture }, onAnswer) {
      const choices = { accept: 'Accept', decline: 'Decline', leave: 'Never answer' };
      const dialog = { title: `Test portal: ${title}`, text, picture, choices };
      const onChosen = (choice: keyof typeof choices) => {
        if (choice !== 'leave') onAnswer(choice === 'accept');
      };
      // At once, the tap that has opened the dialogue would press a button of it, too.
      setTimeout(() => openTestDialog(dialog, onChosen), THINKING);
    },
    buy: (product, onAnswer, paymentId) =>
      script.ask({ title: `Buy ${product}`, text: 'No money is taken.' }, (isAccepted) =>
        isAccepted ? payAtServer(product, onAnswer, paymentId) : onAnswer(undefined),
      ),
  };
  return script;
}
