import { beforeEach, expect, test, vi } from 'vitest';
import { getKitCalls } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { authReports } from './authReports';

beforeEach(() => phone.begin());

test.each([
  [true, 'begin_checkout'],
  [false, 'hamburger'],
])(
  'the sign-in page is reported with where it was opened (before the checkout: %s)',
  async (isBeforeCheckout, start_point) => {
    authReports.reportSignInView?.(isBeforeCheckout);
    const events = () => getKitCalls('GoogleAnalytics').map(({ facts }) => facts);
    await vi.waitFor(() => expect(events()).toContainEqual(['login_initiated', { start_point }]));
    expect(events()).toContainEqual(['page_view', expect.objectContaining({ page_name: 'Sign In' })]);
  },
);
