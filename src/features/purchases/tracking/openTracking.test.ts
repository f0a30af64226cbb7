import { expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { webShop } from '@/config/presets/services';
import { openTracking, placeOfTracking } from './openTracking';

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

test('a tracking address that cannot be opened shows a message', async () => {
  const alert = vi.spyOn(AlertHelper, 'showAlert').mockImplementation(() => {});
  await openTracking('intent://track');
  expect(alert).toHaveBeenCalledOnce();
});
