import { AlgoliaProductBadge } from './AlgoliaProductBadge';
import { CMSProductRail } from './CMSProductRail';
import { ObjectMapper } from './ObjectMapper';
import { SearchProduct } from './SearchProduct';

const HITS = 500;
const RUNS = 9;

const hit = (index: number) =>
  new SearchProduct({
    id: `ZQ-${index}`,
    baseProductId: `Z-${index}`,
    name: `Cotton shirt ${index}`,
    concept: 'Zento',
    manufacturer: 'Fair Cotton',
    price: 10 + index / 4,
    wasPrice: 20 + index / 4,
    employeePrice: 9,
    imageSquare: `https://images.example/${index}.jpg`,
    badges: ['1', '4'].map(
      (position) =>
        new AlgoliaProductBadge({ code: 'new', cssStyle: 'NEW', title: 'New', position, visibility: true }),
    ),
  });

/** A full listing read into rail products and written out again for the store; the middle of several runs. */
export function measureModels(): { name: string; milliseconds: number; limit: number }[] {
  const hits = Array.from({ length: HITS }, (_, index) => hit(index));
  const times = Array.from({ length: RUNS }, () => {
    const start = performance.now();
    const rail = ObjectMapper.deserializeArray(
      CMSProductRail,
      hits.map(({ cmsProductRail }) => cmsProductRail),
    );
    const written = rail.map(ObjectMapper.serialize);
    const taken = performance.now() - start;
    if (written.length !== HITS || written[HITS - 1].name !== hits[HITS - 1].name) {
      throw new Error('The rail products do not hold what the hits said');
    }
    return taken;
  });
  const milliseconds = times.sort((one, other) => one - other)[Math.floor(RUNS / 2)];
  return [{ name: `${HITS} search hits into rail products and back`, milliseconds, limit: 20 }];
}
