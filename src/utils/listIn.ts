/** The list in an answer, for services that send it alone or under a name that nobody could tell us. */
export const listIn = <Entry>(answer: object): Entry[] | undefined =>
  [answer, ...Object.values(answer)].find(Array.isArray);
