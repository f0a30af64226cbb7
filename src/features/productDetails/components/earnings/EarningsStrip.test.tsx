import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test } from 'vitest';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { answerWith } from '@/testing/sandbox';
import { EarningsStrip } from './EarningsStrip';

beforeEach(() => runAs());

const answerWithTiers = (...tiers: object[]) =>
  answerWith('arnings', isHybris ? { loyaltyPointsDataForTier: tiers } : tiers);

test('promises no points to a shopper whose tier is not in the answer', async () => {
  answerWithTiers({ tierName: 'GOLD', loyaltyPoints: 20 });
  const { container } = await renderScreen(() => <EarningsStrip article="1" />);
  await allQuiet();
  expect(container.textContent).not.toMatch(/point/);
});

test('lists the tiers that the answer has', async () => {
  answerWithTiers({ tierName: 'CLASSIC', loyaltyPoints: 18 }, { tierName: 'GOLD', loyaltyPoints: 20 });
  await renderScreen(() => <EarningsStrip article="1" />);
  const strip = await screen.findByTestId('btnEarnings');
  await act(async () => void fireEvent.click(strip));
  expect(screen.getAllByRole('radio').map((tier) => tier.getAttribute('aria-label'))).toEqual([
    expect.stringContaining('18'),
    expect.stringContaining('20'),
  ]);
});
