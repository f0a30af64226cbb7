import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { TileBadges } from './TileBadges';

test.each([
  ['5% off', 5, false],
  ['Extra 15% in the basket', 5, true],
  ['0% instalments', 0, true],
])('the badge "%s" beside a price reduced by %s%% is shown: %s', (title, discountAtPrice, isShown) => {
  render(<TileBadges badges={[{ title, position: '1', visibility: true }]} {...{ discountAtPrice }} />);
  expect(screen.queryByText(title) !== null).toBe(isShown);
});
