import { beforeAll, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { Loyalty } from '@/models/Loyalty';
import { readModel } from '@/models/model';
import { tierSentence } from './tierSentence';

beforeAll(() => I18nService.init());

test.each([
  ['the tier meant for it', { tierForMessageDisplay: 'GOLD', nextTierName: 'SILVER' }, 'Gold'],
  ['else the next one, as the bars do', { nextTierName: 'SILVER' }, 'Silver'],
  ['else the highest', {}, 'Platinum'],
  ['the present one, if that is only kept', { tierStatus: 'GOLD', tierActivity: 'Maintain' }, 'Gold'],
])('the sentence on the progress names %s', (_, tiers, name) => {
  const figures = { tierStatus: 'CLASSIC', tierActivity: 'Upgrade', pendingTranxCount: 2 };
  const member = readModel(Loyalty, { ...figures, ...tiers });
  expect(tierSentence(member)?.tierName).toBe(name);
});
