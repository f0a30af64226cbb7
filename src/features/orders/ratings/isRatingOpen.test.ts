/*
 * Runs `isRatingOpen` over a table of settings and delivery days.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isRatingOpen } from './isRatingOpen';

afterEach(() => vi.restoreAllMocks());

// "2025-03-10_5" includes days from 5 March on. 5 March passes until a parcel is rated; 4 March
// fails even then. The first day itself and an empty date leave the result as it was, while 12
// March opens it again.
test.each([
  ['', ['2025-01-01'], false, true],
  ['2025-03-10_5', ['2025-03-11'], true, true],
  ['2025-03-10_5', ['2025-03-05'], false, true],
  ['2025-03-10_5', ['2025-03-05'], true, false],
  ['2025-03-10_5', ['2025-03-04'], false, false],
  ['2025-03-10_5', ['2025-03-04', '2025-03-10', ''], false, false],
  ['2025-03-10_5', ['2025-03-04', '2025-03-12'], false, true],
])(
  'with the setting "%s", deliveries of %j (one of them rated: %s) can be rated: %s',
  (setting, days, isRated, isOpen) => {
    vi.spyOn(ConfigHelper, 'getInAppNPSGoLiveDate').mockReturnValue(setting);
    const consignments = days.map((day, at) => ({
      actualDeliveryDate: day && `${day}T23:30:00.000Z`,
      isNpsRatingCompleted: isRated && at === 0,
    }));
    expect(isRatingOpen({ consignments } as never)).toBe(isOpen);
  },
);
