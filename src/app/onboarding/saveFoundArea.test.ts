import { expect, test, vi } from 'vitest';
import { areaChoice } from '@/features/address/area/areaChoice';
import type { Area } from '@/features/address/models/Area';
import { areaStorage } from '@/features/address/services/areaStorage';
import { startStore } from '@/testing/render';
import { findArea } from './findArea';
import { saveFoundArea } from './saveFoundArea';

vi.mock('./findArea');

const area = (code: string): Area => ({
  code,
  name: code,
  regionCode: '',
  regionName: '',
  storeCode: '',
  warehouseCode: '',
  zone: '',
});

test('the area of the phone’s position is saved, unless the shopper chooses one meanwhile', async () => {
  startStore();
  vi.mocked(findArea).mockResolvedValueOnce(area('found'));
  await saveFoundArea();
  expect((await areaStorage.read()).area.code).toBe('found');

  vi.mocked(findArea).mockImplementationOnce(async () => {
    await areaChoice.choose(area('chosen'));
    return area('late');
  });
  await saveFoundArea();
  expect((await areaStorage.read()).area.code).toBe('chosen');
});
