/** What the player writes about. The help desk knows it by its tag. */
export interface Category {
  /**
   * A key such as 'ChatCategory.Suggestions', not the words themselves; the same goes for
   * `placeholder`.
   */
  label: string;
  /**
   * Matched outside the game, so capitals and spaces count, as in 'FAQ' and 'no ads'. A tag
   * changed here alone would no longer be recognised.
   */
  tag: string;
  placeholder: string;
}

/**
 * No tag occurs twice, so a tag is enough to tell which category was meant.
 */
export const CATEGORIES: readonly Category[] = [
  {
    label: 'ChatCategory.ProblemWithPayment',
    tag: 'payment',
    placeholder: 'ChatCategory.ProblemWithPaymentPlaceholder',
  },
  {
    label: 'ChatCategory.QuestionAboutTheRules',
    tag: 'FAQ',
    placeholder: 'ChatCategory.QuestionAboutTheRulesPlaceholder',
  },
  { label: 'ChatCategory.ReportABag', tag: 'bug', placeholder: 'ChatCategory.ReportABagPlaceholder' },
  { label: 'ChatCategory.AdsProblem', tag: 'no ads', placeholder: 'ChatCategory.AdsProblemPlaceholder' },
  {
    label: 'ChatCategory.Suggestions',
    tag: 'suggestion',
    placeholder: 'ChatCategory.SuggestionsPlaceholder',
  },
  {
    label: 'ChatCategory.OtherQuestions',
    tag: 'other',
    placeholder: 'ChatCategory.OtherQuestionsPlaceholder',
  },
];
