import { browserStore } from '@/platform/browser/browserStore';
import { rootFor } from '@/platform/browser/territories';
import { conceptCodes, concepts } from '../../sandbox/catalogue/concepts';

/** Does what a phone's host app does: starts the root for the chosen country, and restarts it on request. */

const frame = document.querySelector('iframe')!;
const address = new URL(window.location.href);
const wanted = address.searchParams.get('concept')?.toLowerCase();
const concept = conceptCodes.find((code) => code === wanted) ?? conceptCodes[0];
const { countries } = concepts[concept];
const os = address.searchParams.get('os') === 'ios' ? 'ios' : 'android';

/** The app stores its country in the preferences that it shares with its host. */
const chosenCountry = (): string => {
  const key = os === 'ios' ? 'user_selected_country_code' : 'country_opted';
  return (browserStore('group.varnelgroupreactapps', concept).get(key) ?? countries[0]).replaceAll('"', '');
};

function start(choices: Record<string, string> = {}): void {
  // For the link in the sandbox's panel that leads back to the app.
  localStorage.setItem('lastAddress', `/?${new URLSearchParams({ concept, os })}`);
  const root = rootFor(concept, choices.country ?? chosenCountry());
  const query = new URLSearchParams({ concept, os, ...choices });
  frame.contentWindow!.location.replace(`/${root}/?${query}`);
}

/** Country and language of the address. Where the concept doesn't sell, the app asks for both. */
function firstChoices(): Record<string, string> {
  const wantedCountry = address.searchParams.get('country')?.toLowerCase();
  const country = countries.find((code) => code === wantedCountry);
  if (!country) return {};
  const lang = address.searchParams.get('lang')?.toLowerCase() === 'ar' ? 'ar' : 'en';
  return { country, lang };
}

/** Restarts the app with the country and language chosen in it, instead of those in the address. */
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
