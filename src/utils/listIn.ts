/** The list in a response, for services that send it alone or under a name that nobody could tell us. */
export function listIn<Entry>(response: object): Entry[] | undefined {
  const lists = [response, ...Object.values(response)].filter(Array.isArray);
  return lists.find(({ length }) => length > 0) ?? lists[0];
}
