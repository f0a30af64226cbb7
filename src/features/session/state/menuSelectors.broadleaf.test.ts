import { beforeAll, expect, test } from 'vitest';
import { type Configuration, configuration } from '@/config/configuration';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { UserSelector } from './UserSelector';
import { initialUserState } from './userReducer';

const guest = { user: initialUserState };
const shopper = { user: { ...initialUserState, loginResponse: { customer_id: '7' } } };
const OFF = { isMyAccountUtilitiesNodeEnabled: false, isMyAccountGiftCardEnabled: false };
const ON = { isMyAccountUtilitiesNodeEnabled: true, isMyAccountGiftCardEnabled: true };

beforeAll(() => I18nService.init());

type Menu = Extract<keyof typeof UserSelector, `get${string}${'Navigation' | 'NavNodes' | 'UtilitiesNode'}`>;

test.each<[Menu, typeof guest, settings: Configuration, places: string[]]>([
  ['getMyAccountNavigation', guest, ON, ['PurchaseHistory', 'Reviews', '/AddressBook']],
  ['getMyAccountSubHeaderNavigation', guest, ON, ['PurchaseHistory', 'Reviews', '/AddressBook']],
  ['getMyAccountPaymentNavigation', guest, ON, ['Payment', 'Gift-card']],
  ['getMyAccountPaymentNavigation', guest, OFF, ['Payment']],
  ['getMyAccountUtilitiesNode', guest, ON, ['Settings', 'ContactUs', 'FAQ', 'AboutUs']],
  ['getStaticNavNodes', guest, ON, []],
  ['getMyAccountUtilitiesNode', guest, OFF, []],
  ['getStaticNavNodes', guest, OFF, ['RateOurApp', 'Settings']],
  ['getMyOvantiNavigation', guest, ON, ['Loyalty', 'AboutOvanti']],
  ['getMyOvantiNavigation', shopper, ON, ['Loyalty', 'AboutOvanti', 'MyCredit', 'Communications', 'Reviews']],
])('%s of %j with %j leads to %j', (name, state, settings, places) => {
  configuration.change(settings);
  expect(UserSelector[name](state).map(({ navigationData }) => navigationData)).toEqual(places);
});

test.each([
  ['plain pages', false, 'https://help.example/plain'],
  ['pages of the new design', true, 'https://help.example/new'],
])('help and about lead to %s', (_, isTilloRevampEnabled, address) => {
  const links = {
    helpShippingLink: 'https://help.example/plain',
    privacyPolicyUrl: 'https://help.example/plain',
  };
  const revamped = {
    helpShippingRevampLink: 'https://help.example/new',
    privacyPolicyRevampUrl: 'https://help.example/new',
  };
  configuration.change({ ...links, ...revamped, vizuRurazoUrl: '' });
  const state = { ...guest, recommendations: { isTilloRevampEnabled } };
  const help = UserSelector.getMyAccountHelp(state);
  const about = UserSelector.getMyAccountAboutZento(state);
  expect(help.childNodes.at(-1)?.navigationData).toBe(address);
  expect(about.childNodes.map(({ title }) => title)).toEqual(['termsAndConditions', 'privacyPolicy']);
  expect(about.childNodes.at(-1)?.navigationData).toBe(address);
});

test.each([
  ['kw', 4],
  ['eg', 3],
] as const)('the help of %s has %i pages', async (country, count) => {
  await LocaleService.setLocale({ country });
  expect(UserSelector.getMyAccountHelp(guest).childNodes).toHaveLength(count);
});

test('a menu stays the same list until its language or a setting changes', async () => {
  const read = () => UserSelector.getMyAccountPaymentNavigation(guest);
  const english = read();
  expect(UserSelector.getMyAccountPaymentNavigation({ user: { ...initialUserState } })).toBe(english);

  await I18nService.changeLanguage();
  expect(read()[0].title).not.toBe(english[0].title);
  await I18nService.changeLanguage();
  configuration.change({ isMyAccountGiftCardEnabled: false });
  expect(read()).toHaveLength(1);
});
