import { expect, test } from 'vitest';
import { webShop } from '@/config/presets/services';
import { placeOfTracking } from './openTracking';

test.each([
  [`${webShop}/track?number=1`, 'app'],
  ['https://carrier.example/1', 'browser'],
  [`https://carrier.example/?next=${webShop}/`, 'browser'],
  [`${webShop}.carrier.example/1`, 'browser'],
  ['javascript:alert(1)', undefined],
  ['intent://track', undefined],
  ['', undefined],
])('the address %s opens in: %s', (address, place) => {
  expect(placeOfTracking(address)).toBe(place);
});
