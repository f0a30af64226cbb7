import { afterEach, beforeEach, expect, test } from 'vitest';
import type { CountryCode } from '@/config/countries';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { reword, sandbox } from '@/testing/sandbox';
import { findAreaOfPlace, isPlaceOutsideAddress, lookUpPlace } from './findAreaOfPlace';

const countries: CountryCode[] = isHybris ? ['ae', 'sa', 'eg'] : ['kw', 'bh', 'om', 'qa'];

beforeEach(phone.begin);
afterEach(() => LocaleService.setLocale({ country: 'ae', language: 'en' }));

test.each(countries)(
  'the shop’s own region and area are found for a point in %s, in both languages',
  async (country) => {
    await LocaleService.setLocale({ country });
    for (const _ of ['en', 'ar']) {
      for (const zone of ['Z1', 'Z2'] as const) {
        const { code, region, latitude, longitude } = delivery.area(country, zone);
        const area = await findAreaOfPlace((await lookUpPlace({ latitude, longitude }))!);
        expect([area?.regionCode, area?.code]).toEqual([region, code]);
      }
      await I18nService.changeLanguage();
    }
  },
);

test('a place is named in the shopper’s language if the map knows that name', async () => {
  const marina = { latitude: 25.08, longitude: 55.14 };
  const results = (setting: string) => {
    sandbox.shared.settingsOf('geocoding').switches.results = setting;
  };
  results('first in the other script');
  expect((await lookUpPlace(marina))?.area).toBe('Dubai Marina');
  await I18nService.changeLanguage();
  expect((await lookUpPlace(marina))?.area).toBe('مرسى دبي');
  await I18nService.changeLanguage();
  results('none');
  expect(await lookUpPlace(marina)).toBeUndefined();
});

test('an area is not mistaken for one with a similar name', async () => {
  await LocaleService.setLocale({ country: 'ae' });
  const nahda = { regions: ['Sharjah'], area: 'Al Nahda' };
  expect((await findAreaOfPlace(nahda))?.name).toBe('Al Nahda');
  expect(await findAreaOfPlace({ ...nahda, area: 'Atlantis' })).toBeUndefined();
});

test.runIf(isHybris).each<[CountryCode, string, string]>([
  ['ae', 'Dubai', 'Dubai'],
  ['ae', 'Dubai', 'Dubai South'],
  ['eg', 'Cairo Governorate', 'Cairo Governorate'],
])('in %s, a place in %s that the map only calls %s has no area', async (country, region, area) => {
  await LocaleService.setLocale({ country });
  expect(await findAreaOfPlace({ regions: [region], area })).toBeUndefined();
});

test.runIf(isHybris)('an area that is called like its region is found', async () => {
  await LocaleService.setLocale({ country: 'ae' });
  reword('"Bur Dubai"', '"Dubai"');
  expect((await findAreaOfPlace({ regions: ['Dubai'], area: 'Dubai' }))?.code).toBe('DXB04');
});

test.runIf(isHybris).each([
  ['Dubai', undefined],
  ['Dubai South', 'Dubai South'],
  ['Al Barsha', 'Al Barsha'],
  ['Al Barsha South', 'Al Barsha South'],
])('where areas differ by “South” alone, a place called %s is in the area %s', async (area, expectedName) => {
  await LocaleService.setLocale({ country: 'ae' });
  reword('"Deira"', '"Dubai South"');
  reword('"Mirdif"', '"Al Barsha South"');
  expect((await findAreaOfPlace({ regions: ['Dubai'], area }))?.name).toBe(expectedName);
});

test.each([
  [['Dubai'], 'Deira', false],
  [['Dubai Governorate'], 'Deira', false],
  [['Dubai Province'], 'Deira', false],
  [['Bur Dubai', 'Dubai'], 'Deira', false],
  [['Dubai'], 'Dubai Marina', true],
  [['Sharjah'], 'Deira', true],
  [['Dubai'], 'Dubai', false],
  [['Dubai Governorate'], 'Dubai Governorate', false],
  [['Dubai'], '', false],
  [[], '', false],
])('a pin in %s, %s is outside an address in Deira: %s', (regions, area, isElsewhere) => {
  const address = readModel(Address, { regionName: 'Dubai', regionAreaName: 'Deira' });
  expect(isPlaceOutsideAddress({ regions, area }, address)).toBe(isElsewhere);
});
