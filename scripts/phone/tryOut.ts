import { createSandbox } from '../../sandbox/program';
import { type Bundle, type Phone, startPhone } from './startPhone';
import type { Leg } from './steps';
import { type Shopper, walk } from './walk';

type Language = 'en' | 'ar';

/** Shoppers of the sandbox, one for each root. */
const SHOPPERS = {
  hybris: { email: 'gold@shopper.example', isSizeAsked: true, countries: { en: 'UAE', ar: 'الإمارات' } },
  broadleaf: {
    email: 'kuwaiti@shopper.example',
    isSizeAsked: false,
    countries: { en: 'Kuwait', ar: 'الكويت' },
  },
};
const WORDS = { en: 'wom', ar: 'نسا' };

function shopperOf(root: Bundle['root'], language: Language): Shopper {
  const { countries, ...shopper } = SHOPPERS[root];
  return { ...shopper, root, language, country: countries[language], word: WORDS[language] };
}

/** The state of app and network, for the message about a failed step. */
function storyOf({ app, network }: Phone): string {
  const calls = network.log
    .map(({ call, status }) => `${status} ${call.method} ${call.url}`)
    .filter((call) => !call.includes('/svc/performance/'))
    .slice(-6);
  return [
    `On the screen: ${app.screen.texts().join(' | ')}`,
    `Last calls: ${calls.join('\n            ')}`,
    `Missing native modules: ${[...app.missed].join(', ')}`,
  ].join('\n');
}

async function take(phone: Phone, [, ...steps]: Leg): Promise<void> {
  for (const step of steps) {
    await step(phone);
    const faults = phone.newFaults();
    if (faults.length > 0) throw new Error(faults.join('\n'));
  }
}

/** Shops with one production bundle on a new phone. The other one runs first, and asks for the country. */
export async function tryOut({ language, ...bundle }: Bundle & { language: Language }): Promise<void> {
  const root = bundle.root === 'hybris' ? 'broadleaf' : 'hybris';
  const phone = startPhone({ ...bundle, root }, createSandbox());
  process.on('unhandledRejection', (error) => phone.problems.push(error));
  for (const leg of walk(shopperOf(bundle.root, language), bundle.os)) {
    await take(phone, leg).catch(({ message }: Error) => {
      throw new Error(`${bundle.root} ${bundle.os} ${language}, ${leg[0]}: ${message}\n${storyOf(phone)}`);
    });
  }
  phone.end();
}
