import { beforeEach, expect, test, vi } from 'vitest';
import { toldTo } from '@/testing/kits';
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
    const told = () => toldTo('GoogleAnalytics').map(({ facts }) => facts);
    await vi.waitFor(() => expect(told()).toContainEqual(['login_initiated', { start_point }]));
    expect(told()).toContainEqual(['page_view', expect.objectContaining({ page_name: 'Sign In' })]);
  },
);
