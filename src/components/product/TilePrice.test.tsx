import { screen } from '@testing-library/react';
import { afterEach, expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { renderScreen } from '@/testing/render';
import { TilePrice } from './TilePrice';

afterEach(() => configuration.use(undefined));

test.each([true, false])('the discount in per cent is shown if it is switched on: %s', async (enabled) => {
  configuration.use({ ...configuration.current(), enableDiscountPercentageCallout: { enabled } });
  await renderScreen(() => <TilePrice price={75} wasPrice={100} percentageDiscount={25} />);
  expect(screen.getByTestId('lblWasPrice').textContent).toContain('100');
  expect(screen.queryByText(/25%/) !== null).toBe(enabled);
});
