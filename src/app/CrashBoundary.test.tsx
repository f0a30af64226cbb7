import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { AppProcess } from '@/platform/AppProcess';
import { CrashReporter } from '@/platform/CrashReporter';
import { CrashBoundary } from './CrashBoundary';

test('when the app cannot be drawn, that is reported and the shopper can start it again', async () => {
  await I18nService.init();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const restart = vi.spyOn(AppProcess, 'restart').mockReturnValue();
  const report = vi.spyOn(CrashReporter, 'report');
  const Broken = CrashBoundary.wrap(() => {
    throw new Error('broken');
  });
  render(<Broken />);
  expect(report.mock.calls[0][0]).toContain('broken');
  fireEvent.click(screen.getByRole('button', { name: 'Start again' }));
  expect(restart).toHaveBeenCalledTimes(1);
});
