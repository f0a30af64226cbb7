/** The order in which shops put their departments, by the first part of a category's path. */
const order =
  'mobiles computers tvaudio appliances gaming women men kids girls boys baby mother toys school beauty home ' +
  'furniture decor bedbath kitchen shoes accessories bags fashion jewellery electronics';

const places = order.split(' ');

/** Collections from several departments come last. */
export const placeOfDepartment = (path: string): number =>
  places.indexOf(path) < 0 ? places.length : places.indexOf(path);
