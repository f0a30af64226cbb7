/**
 * Makes a monogram logo from a name alone, so the same name gets the same letters and ground
 * colour each time.
 */
const GROUNDS = ['#7a3b2e', '#2f5d50', '#2b4570', '#6b4e71', '#8a6d1f', '#37474f'];

/** A partner's logo: the first letters of its name. */
export function partnerLogo(name: string): string {
  // "One Two Three" gives OT; a name without a capital at the start of a word gives a question
  // mark.
  const letters = (name.match(/\b[A-Z]/g) ?? ['?']).slice(0, 2).join('');
  // A name of 13 characters gets 13 % 6 = 1, the second colour.
  const ground = GROUNDS[name.length % GROUNDS.length];
  return `<svg xmlns="http://www.w3.org/2000/svg" width="120" height="120" viewBox="0 0 120 120"><rect width="120" height="120" fill="${ground}"/><circle cx="60" cy="60" r="46" fill="none" stroke="#fff" stroke-opacity=".5" stroke-width="3"/><text x="60" y="76" font-family="Georgia,serif" font-size="44" fill="#fff" text-anchor="middle">${letters}</text></svg>`;
}
