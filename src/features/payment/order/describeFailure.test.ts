import { beforeAll, expect, test } from 'vitest';
import { instalmentLimitCodes } from '@/features/orders/paymentFailures';
import { wayCodes } from '@/features/orders/waysToPay';
import { I18nService } from '@/i18n/I18nService';
import type { Checkout } from '../checkout/Checkout';
import { describeFailure } from './describeFailure';

beforeAll(() => I18nService.init());

test.each([
  [
    instalmentLimitCodes[0],
    wayCodes.TABBY_INSTALLMENT,
    'Tabby takes orders from AED\u00a050 to AED\u00a02,500.',
  ],
  ['COD_THRESHOLD_EXCEEDED', wayCodes.COD, 'Orders above AED\u00a02,500 can’t be paid in cash.'],
])(
  'the refusal %s names the limit of its way to pay, and none while that is unknown',
  (code, wayCode, text) => {
    const describe = (limits: object) =>
      describeFailure(code, { ways: [{ code: wayCode, enabled: true, ...limits }] } as unknown as Checkout)
        .description;
    expect(describe({ lowerThreshold: 50, threshold: 2500 })).toContain(text);
    expect(describe({})).toBe('Please choose another way to pay.');
  },
);
