import { beforeEach, expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { Profile } from '@/features/account/models/Profile';
import { drawerRows } from '@/features/account/navigationDrawer';
import { I18nService } from '@/i18n/I18nService';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { accountSections } from './accountSections';

/** The overview of the account did not load. */
const unread = readModel(Profile, {});
const member = (isOvantiPay?: boolean) => readModel(Profile, { overview: { isOvantiPay } });
const page = (navigationData: string) => ({ nodeId: navigationData, nodeType: 'STATIC', navigationData });
const menu = {
  navNodes: [
    {
      nodeType: 'ROOT',
      childNodes: [
        { nodeType: 'STATIC', childNodes: [page('OvantiPay'), page('RateOurApp'), page('/help')] },
      ],
    },
  ],
};

beforeEach(() => I18nService.init());

const placesOf = (...facts: Parameters<typeof accountSections>) =>
  accountSections(...facts).flatMap((rows) => rows.map(({ navigationData }) => navigationData));

test.runIf(isHybris).each([
  ['a guest', null, false, false],
  ['a shopper with credit instead of a wallet', member(), true, false],
  ['a shopper who could have a wallet', member(false), false, true],
  ['a shopper with a wallet', member(true), false, true],
  ['a shopper of whom it isn’t known', unread, false, true],
])('%s sees credit or wallet, never both', (_, profile, hasCredit, hasWallet) => {
  const places = placesOf(profile, drawerRows(menu));
  expect([places.includes('MyCredit'), places.includes('OvantiPay')]).toEqual([hasCredit, hasWallet]);
  expect(places).toContain('/help');
  expect(places).not.toContain('RateOurApp');
});

test.each([true, false])('help and settings can be opened, with the new menu: %s', (isOn) => {
  configuration.change({ isMyAccountUtilitiesNodeEnabled: isOn });
  const places = placesOf(null, []);
  expect(places).toEqual(expect.arrayContaining(['Settings', 'ContactUs']));
  expect(places.some((place) => ['FAQ', 'Help'].includes(place))).toBe(true);
});

test.each([true, false])('gift cards are in the menu if the shop sells them: %s', (isOn) => {
  configuration.change({ isGiftCardEnable: isOn, isMyAccountGiftCardEnabled: isOn });
  expect(placesOf(null, []).some((place) => /^gift-?card$/i.test(place))).toBe(isOn);
});
