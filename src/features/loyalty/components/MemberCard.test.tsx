import { render, screen } from '@testing-library/react';
import { beforeAll, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { Loyalty } from '@/models/Loyalty';
import { readModel } from '@/models/model';
import { MemberCard } from './MemberCard';

beforeAll(() => I18nService.init());

test.each([
  ['without any figure', {}, []],
  ['with points only', { pointsAvailable: 0 }, ['txtPoints']],
  ['with its tier only', { tierStatus: 'GOLD' }, ['txtTier']],
  [
    'with all figures',
    { pointsAvailable: 8600, tierStatus: 'GOLD', processedTranxCount: 3, pendingTranxCount: 0 },
    ['txtPoints', 'txtTier', 'tierProgress', 'txtTierSentence'],
  ],
])('a record %s has nothing else on its card', (_what, figures, shown) => {
  const member = { isTierBenefitEnabled: true, tierActivity: 'Maintain', ...figures };
  render(<MemberCard loyalty={readModel(Loyalty, member)} />);
  const parts = ['txtPoints', 'txtTier', 'tierProgress', 'txtTierSentence'];
  expect(parts.filter((id) => screen.queryByTestId(id))).toEqual(shown);
});
