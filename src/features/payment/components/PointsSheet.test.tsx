import { fireEvent, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { renderScreen, startStore } from '@/testing/render';
import { PointsSheet } from './PointsSheet';

test.each([
  ['nothing', 0, 1102.1739],
  ['a part', 105.8, 46],
  ['everything', 2535, 1102.1739],
])(
  'while points pay for %s, “Apply” without another choice changes nothing, or pays all',
  async (_, used, count) => {
    const points = { pointValue: 2.3, maximum: 1102.1739, used, payable: 2535 };
    const onApply = vi.fn();
    await renderScreen(() => <PointsSheet points={points} onClose={() => {}} onApply={onApply} />, {
      store: startStore(),
    });
    fireEvent.click(await screen.findByTestId('btnApplyPoints'));
    expect(onApply).toHaveBeenCalledWith(count);
  },
);
