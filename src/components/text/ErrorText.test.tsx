import { render, screen } from '@testing-library/react';
import { AccessibilityInfo } from 'react-native';
import { expect, test, vi } from 'vitest';
import { runAs } from '@/testing/runAs';
import { ErrorText } from './ErrorText';

test('an error that appears is read out, on iPhones by an announcement', () => {
  runAs({ os: 'ios' });
  const announce = vi.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  const error = 'Please choose a size';
  const { rerender } = render(<ErrorText>{undefined}</ErrorText>);
  expect(screen.queryByRole('alert')).toBeNull();
  rerender(<ErrorText>{error}</ErrorText>);
  expect(screen.getByRole('alert').textContent).toBe(error);
  expect(announce).toHaveBeenCalledExactlyOnceWith(error, { queue: true });
});
