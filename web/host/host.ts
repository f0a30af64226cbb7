import { browserStore } from '@/platform/browser/browserStore';
import { rootFor, territories } from '@/platform/browser/territories';
import { conceptCodes } from '../../sandbox/catalogue/concepts';

/**
 * What a phone's host does for the app: it starts the root that serves the chosen country, and starts it anew
 * when asked.
 */

const frame = document.querySelector('iframe')!;
const address = new URL(window.location.href);
const wanted = address.searchParams.get('concept')?.toLowerCase();
const concept = conceptCodes.find((code) => code === wanted) ?? conceptCodes[0];
const os = address.searchParams.get('os') === 'ios' ? 'ios' : 'android';

/** The app leaves its country in the preferences that it shares with its host. */
const chosenCountry = (): string => {
  const key = os === 'ios' ? 'user_selected_country_code' : 'country_opted';
  const first = concept === 'nuvella' ? 'bh' : 'ae';
  return (browserStore('group.varnelgroupreactapps', concept).get(key) ?? first).replaceAll('"', '');
};

function start(choices: Record<string, string> = {}): void {
  // The sandbox's panel leads back to what was open last.
  localStorage.setItem('lastAddress', `/?${new URLSearchParams({ concept, os })}`);
  const root = rootFor(concept, choices.country ?? chosenCountry());
  const query = new URLSearchParams({ concept, os, ...choices });
  frame.contentWindow!.location.replace(`/${root}/?${query}`);
}

/** Country and language of the address. */
function firstChoices(): Record<string, string> {
  const country = address.searchParams.get('country')?.toLowerCase() ?? '';
  if (!territories.includes(country)) return {};
  const lang = address.searchParams.get('lang')?.toLowerCase() === 'ar' ? 'ar' : 'en';
  return { country, lang };
}

/** The app starts anew with what the shopper has chosen in it: from now on, that counts. */
function restart(): void {
  address.searchParams.delete('country');
  address.searchParams.delete('lang');
  window.history.replaceState(null, '', address);
  start();
}

window.addEventListener('message', ({ data, origin }) => {
  if (origin !== window.location.origin) return;
  if (data?.phone === 'restart') restart();
  if (data?.phone === 'exit') frame.contentWindow!.location.replace('about:blank');
});

document.querySelector('nav')!.append(
  ...conceptCodes.map((name) => {
    const link = Object.assign(document.createElement('a'), { href: `?concept=${name}`, textContent: name });
    if (name === concept) link.setAttribute('aria-current', 'page');
    return link;
  }),
);

fetch('/svc/visit').finally(() => start(firstChoices()));
