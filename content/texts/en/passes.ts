/** Ladders of rewards. */
export const texts: Record<string, string> = {
  'ExpeditionPassWindow.title': 'Star ladder',
  'ExpeditionPassWindow.header': 'Collect stars and climb up!',
  'PassWindow.progress': 'Next level:',
  'PassWindow.completed': 'You have reached the top!',
  'PassWindow.moreItemsToolTip.star': 'Collect more stars to get here',
  'PassWindow.moreItemsToolTip.crystal': 'Collect more crystals to get here',
  'PassWindow.ticket.hint': 'Golden ticket: twice the rewards',
  'PassWindow.ticket.freeHint': 'Free for everybody',
  'PassBuyTicketWindow.title': 'Golden ticket',
  'PassBuyTicketWindow.lowerText': 'All this comes with the golden ticket, level by level!',
  'LocalPushes.PASS_UNCOMPLETED.Title': 'So close!',
  'LocalPushes.PASS_UNCOMPLETED': 'The next level of your pass is waiting. Come and climb on!',
};
