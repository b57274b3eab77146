import { json } from '../../boot/resources/links.ts';
import { Spine } from '../ui/views/Spine.ts';

/** The ticket for the second row of a pass; everybody has the free one. */
export function makeTicket(isFree = false): Spine {
  const ticket = new Spine(json('passtickets', 'ticket_json'));
  ticket.setAnimation(0, isFree ? 'animation2' : 'animation', true);
  return ticket;
}
