import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { I18nService } from '@/i18n/I18nService';
import { startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { cast } from '@/testing/shoppers';
import { CommonService } from '../CommonService';
import { findRegion, type LocationDetails } from '../placeNames';
import { blRepositories } from './BLRepositories';
import { BLService } from './BLService';

const facade = BLService.getInstance();

beforeEach(async () => {
  await I18nService.init();
  startStore();
});

afterEach(() => {
  vi.restoreAllMocks();
});

const DUBAI_MARINA = [25.08, 55.14] as const;
const results = (setting: string) => {
  sandbox.shared.settingsOf('geocoding').switches.results = setting;
};

test('an address text leads to its place, and nothing to nothing', async () => {
  const callback = vi.fn();
  const found = await facade.getGoogleLocationCoordinates('Salmiya', callback);
  expect(found).toMatchObject({
    location: { latitude: 29.3339, formattedAddress: 'Salmiya, Hawalli Governorate, Kuwait' },
    emirate: { long_name: 'Hawalli' },
  });
  expect(callback).toHaveBeenCalledExactlyOnceWith(found?.locationDetails);
  expect(await facade.getGoogleLocationCoordinates('')).toBeUndefined();
  expect(await facade.getGoogleLocationCoordinates('Atlantis')).toBeUndefined();
  sandbox.shared.settingsOf('geocoding').failure = 'error';
  expect(await facade.getGoogleLocationCoordinates('Salmiya')).toBeUndefined();
});

test('a point is named in the shopper’s script where the service knows it', async () => {
  const nameOf = async () => (await facade.getGoogleMapsLocation(...DUBAI_MARINA))?.area;
  results('first in the other script');
  expect(await nameOf()).toBe('Dubai Marina');
  await I18nService.changeLanguage();
  expect(await nameOf()).toBe('مرسى دبي');
  await I18nService.changeLanguage();
  results('none');
  expect(await nameOf()).toBeUndefined();
});

test('the shop’s own region and area are found for a place', async () => {
  const regions = await CommonService.fetchRegions({ country: 'KW' });
  const options = regions.map(({ name, isocode }) => ({ label: name, value: String(isocode) }));
  const place = await facade.getGoogleLocationCoordinates('Salmiya');
  expect(await facade.googleAPIReverseGeocoding(options, place?.locationDetails)).toMatchObject({
    emirateDetail: { label: 'Hawalli' },
    areaDetails: { name: 'Salmiya' },
  });
  expect(await facade.googleAPIReverseGeocoding(options, undefined)).toBeUndefined();
});

test.each([
  ['Abu  dhabi', 'AbuDhabi', true],
  // Seven of ten pairs are the same.
  ['abcdefghxyz', 'abcdefghijk', true],
  ['abcdefgwxyz', 'abcdefghijk', false],
])('"%s" is the region named "%s": %s', (label, emirate, isFound) => {
  const details = { emirate, emirateShortName: '' } as LocationDetails;
  expect(Boolean(findRegion([{ label, value: 'x' }], details))).toBe(isFound);
});

test('orders carry what their way of paying needs, and no empty extras', async () => {
  const placeOrderOnSavedCard = vi.fn(async () => 'placed');
  blRepositories.provide({ checkout: async () => ({ placeOrderOnSavedCard }) as never });
  const order = {
    paymentMode: 'APPLE_PAY',
    language: 'en',
    merchant_extra1: '',
    merchant_extra4: 'x',
    cvv: '1',
  };
  expect(await facade.placeOrderForNonCrdc(order, { token: 'apple' })).toBe('placed');
  expect(placeOrderOnSavedCard).toHaveBeenCalledExactlyOnceWith(
    { paymentMode: 'APPLE_PAY', language: 'en', merchant_extra4: 'x' },
    { token: 'apple' },
  );
});

test('reviews come with their products; without reviews no product is asked for', async () => {
  const getCustomerReviews = vi.fn(async () => [{ productId: '7' }, { productId: '7' }]);
  const getProductList = vi.fn(async () => [{ id: '7', name: 'Lamp' }]);
  blRepositories.provide({
    customer: async () => ({ getCustomerReviews }) as never,
    browse: async () => ({ getProductList }) as never,
  });
  const [review] = await facade.getCustomerReviews('3');
  expect(review).toMatchObject({ productId: '7', productData: { name: 'Lamp' } });
  expect(getProductList).toHaveBeenCalledExactlyOnceWith({ productIds: ['7'] });

  getCustomerReviews.mockResolvedValue([]);
  expect(await facade.getCustomerReviews('3')).toEqual([]);
  expect(getProductList).toHaveBeenCalledOnce();
});

test('own reviews, a menu and the country’s areas come from their services', async () => {
  const { email, password, id } = cast.kw.layla;
  await AuthGateway.enter(await AuthGateway.password(email, password));
  const [review] = await facade.getCustomerReviews(id);
  expect(review).toMatchObject({ productData: { id: review.productId } });
  const menu = await facade.getNavigationMenuNodes({ params: { id: 'menu-znwomen', depth: '-1' } });
  expect(menu).not.toHaveLength(0);
  expect((await facade.fetchAreaRegions()).map(({ toArea }) => toArea.name)).toContain('Dubai Marina');
});
