/**
 * Dutch offer to prolong endless energy; the three days are fixed wording.
 */
export const texts = {
  'ExtendUnlimitedLivesWindow.title': 'Altijd energie?',
  'ExtendUnlimitedLivesWindow.unlimitedLivesText':
    'Je eindeloze energie is toch op. Zullen we er nog drie dagen aan vastknopen?',
};
