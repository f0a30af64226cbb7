/** Special treatment of certain words, by merchandisers or by failures. */

/** Words that lead to a page instead of a list. */
const redirects: Record<string, string> = {
  offers: '/offers',
  عروض: '/offers',
  'gift cards': '/gift-cards',
  'بطاقات هدايا': '/gift-cards',
  'new in': '/c/znedits-season-new',
  'وصل حديثًا': '/c/znedits-season-new',
};

export const redirectOf = (text = ''): string | undefined => redirects[text.trim().toLowerCase()];

/** Type one of these to see how the app copes. */
export const trialWords = {
  /** Answers after three seconds. */
  slow: 'patience',
  fails: 'outage',
  /** Answers without a list of results. */
  empty: 'emptiness',
} as const;

const DELAY_MS = 3000;

export const delayOf = (text = ''): number => (text.trim().toLowerCase() === trialWords.slow ? DELAY_MS : 0);
