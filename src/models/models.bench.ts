import { readModels, writeModel } from './model';
import { RailProduct } from './RailProduct';

const PRODUCTS = 500;
const RUNS = 9;

const railProduct = (index: number) => ({
  objectID: `ZQ-${index}`,
  code: `ZQ-${index}`,
  name: `Cotton shirt ${index}`,
  brand: { name: 'Fair Cotton' },
  concept: { code: 'Zento', name: 'Zento' },
  images: [{ url: `https://images.example/${index}.jpg` }],
  price: { currencyIso: 'AED', value: 10 + index / 4 },
  basePrice: { currencyIso: 'AED', value: 20 + index / 4 },
  employeePrice: { currencyIso: 'AED', value: 9 },
  badges: ['1', '4'].map((position) => ({
    position,
    visible: true,
    badges: { code: 'new', cssStyle: 'NEW', title: 'New' },
  })),
});

/** Rail products read and written out again for the store; the middle of several runs. */
export function measureModels(): { name: string; milliseconds: number; limit: number }[] {
  const sent = Array.from({ length: PRODUCTS }, (_, index) => railProduct(index));
  const times = Array.from({ length: RUNS }, () => {
    const start = performance.now();
    const written = readModels(RailProduct, sent).map(writeModel);
    const taken = performance.now() - start;
    if (written.at(-1)?.name !== sent.at(-1)?.name) {
      throw new Error('The rail products do not hold what was sent');
    }
    return taken;
  });
  const milliseconds = times.sort((one, other) => one - other)[Math.floor(RUNS / 2)];
  return [{ name: `${PRODUCTS} rail products read and written back`, milliseconds, limit: 20 }];
}
