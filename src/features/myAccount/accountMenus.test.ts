import { beforeAll, expect, test } from 'vitest';
import { type Configuration, configuration } from '@/config/configuration';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { accountMenus as menus } from './accountMenus';

const all = (isOn: boolean) => ({
  isMyAccountUtilitiesNodeEnabled: isOn,
  isMyAccountGiftCardEnabled: isOn,
  isGiftCardEnable: isOn,
});
const [ON, OFF] = [all(true), all(false)];

beforeAll(async () => {
  await I18nService.init();
  startStore();
});

test.each<[menu: () => { navigationData: string }[], settings: Configuration, places: string[]]>([
  [menus.getMyAccountSubHeaderNavigation, ON, ['PurchaseHistory', 'Reviews', '/AddressBook']],
  [menus.getMyAccountPaymentNavigation, ON, ['Payment', isHybris ? 'GiftCard' : 'Gift-card']],
  [menus.getMyAccountPaymentNavigation, OFF, ['Payment']],
  // The settings are always in one of the two.
  [menus.getMyAccountUtilitiesNode, ON, ['Settings', 'ContactUs', 'FAQ', 'AboutUs']],
  [menus.getStaticMyAccountNavigation, ON, []],
  [menus.getMyAccountUtilitiesNode, OFF, []],
  [menus.getStaticMyAccountNavigation, OFF, ['RateOurApp', 'Settings']],
  [() => menus.getPersonalSettingsNavigation(false), ON, ['PersonalInformation']],
])('%s with %j leads to %j', (menu, settings, places) => {
  configuration.change(settings);
  expect(menu().map(({ navigationData }) => navigationData)).toEqual(places);
});

test.each([
  ['kw', 4],
  ['eg', 3],
] as const)('the help of %s has %i pages', async (country, count) => {
  await LocaleService.setLocale({ country });
  expect(menus.myAccountFAQs().childNodes).toHaveLength(count);
});

test.runIf(!isHybris)('in the new look the web shop’s pages open in theirs', () => {
  startStore().dispatch(ExperimentActions.changeLook({ isTokenizedUIRevampEnabled: true }));
  const pages = [menus.myAccountFAQs(), menus.myAccountAboutUs()].flatMap(({ childNodes }) => childNodes);
  const classic = pages.filter(({ navigationData }) => !navigationData.includes('look=new'));
  // That of the group has one address.
  expect(classic.map(({ title }) => title)).toEqual(['Love the planet']);
});
