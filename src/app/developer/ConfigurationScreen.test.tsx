import { fireEvent, render, screen, within } from '@testing-library/react';
import { expect, test } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ConfigurationScreen } from './ConfigurationScreen';

test('an accessor is found by its setting and shows what callers get', () => {
  render(<ConfigurationScreen />);
  fireEvent.change(screen.getByTestId('configurationSearch'), { target: { value: 'wishlistconfig' } });
  const rows = screen.getAllByTestId(/^accessor-/);
  expect(rows).toHaveLength(1);
  within(rows[0]).getByText('getWishlistConfig');
  within(rows[0]).getByText(JSON.stringify(ConfigHelper.getWishlistConfig()));
});
