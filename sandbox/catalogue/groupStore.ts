/** Pellan is the group's first store: it also sells the goods of the other brands, in categories of its own. */

/** Category in the group's store for each department of a store brand. */
const departments: Record<string, string> = {
  women: 'women',
  men: 'men',
  kids: 'kids',
  girls: 'kids-girls',
  boys: 'kids-boys',
  school: 'kids-school',
  baby: 'baby',
  mother: 'baby-mother',
  toys: 'toys',
  beauty: 'beauty',
  fashion: 'women-clothing',
  bags: 'women-bags',
  jewellery: 'women-jewellery',
  home: 'home',
  furniture: 'home-furniture',
  decor: 'home-decor',
  bedbath: 'home-bedbath',
  kitchen: 'home-kitchen',
  mobiles: 'electronics-mobiles',
  computers: 'electronics-computers',
  tvaudio: 'electronics-tvaudio',
  gaming: 'electronics-gaming',
  appliances: 'electronics-appliances',
};

/** Most levels of categories below the store. */
const LEVELS = 3;

/** Paths of a category and those above it; none for goods that only their own brand sells. */
export function groupShelves(path: string): string[] {
  const [department, ...rest] = path.split('-');
  const groupPath = departments[department];
  if (!groupPath) return [];
  const steps = [...groupPath.split('-'), ...rest].slice(0, LEVELS);
  return steps.map((_, at) => steps.slice(0, at + 1).join('-'));
}
