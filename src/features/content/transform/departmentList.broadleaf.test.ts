import { expect, test } from 'vitest';
import { readModel } from '@/models/model';
import { Department } from '../models/Department';
import type { DeliveredWidget } from './DeliveredContent';
import { departmentsFrom } from './departmentList';

test('an empty object instead of a department’s banners counts as none', () => {
  const dynamicWidget = {
    categorySectionBanner: {},
    monetatePromoStripBanner: { monetateBanner: {} },
  } as DeliveredWidget;
  const audience = { siteId: 'zentokw', segments: [], isSegmented: true };
  const json = departmentsFrom({ content: { items: [{ name: 'Women', dynamicWidget }] } }, audience);
  const [button] = readModel(Department, json).buttons;
  expect(button.dynamicWidget.categorySectionBanner).toBeUndefined();
  expect(button.dynamicWidget.monetatePromoStrip).toMatchObject({ banner: [] });
});
