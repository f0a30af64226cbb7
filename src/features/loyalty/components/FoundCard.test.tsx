import { render } from '@testing-library/react';
import { expect, test } from 'vitest';
import { FoundCard } from './FoundCard';

test('a found card shows only the last digits of its number, in groups of four', () => {
  const { container } = render(<FoundCard cardNumber="9784123456789" />);
  expect(container.textContent).toContain('•••• •••• •678 9');
});
