import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ConfigurationScreen } from './ConfigurationScreen';

test('an accessor is found by its setting and shows what callers get', () => {
  render(<ConfigurationScreen />);
  fireEvent.change(screen.getByTestId('configurationSearch'), { target: { value: 'wishlistconfig' } });
  const rows = screen.getAllByTestId(/^accessor-/);
  expect(rows.map(({ textContent }) => textContent)).toEqual([
    'getWishlistConfigwishlistConfig{"maxProductsInCart":10}',
  ]);
});
