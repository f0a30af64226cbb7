import { expect, test } from 'vitest';
import { areaChoice } from '@/features/address/area/areaChoice';
import { areaStorage } from '@/features/address/services/areaStorage';
import { findArea } from '@/features/address/services/regionPlaces';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { saveFoundArea } from './saveFoundArea';

const readAreaName = async () => (await areaStorage.read()).area.name;

test('the area of the phone’s position is saved, unless the shopper chooses one meanwhile', async () => {
  await phone.begin();
  sandbox.shared.steer('phone', { switches: { place: 'Dubai Marina' } });
  await saveFoundArea();
  expect(await readAreaName()).toBe('Dubai Marina');

  const letThrough = holdAnswers(({ url }) => url.endsWith('/position'));
  const isSaved = saveFoundArea();
  await areaChoice.choose((await findArea('DXB03'))!);
  letThrough();
  await isSaved;
  expect(await readAreaName()).toBe('Deira');
});
