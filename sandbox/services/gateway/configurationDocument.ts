import { special } from '../../catalogue/catalogue';
import { publishedSettingsOf } from '../../content/publishedSettings';
import type { World } from '../../world';

/** The few settings that editors have changed since the last build. The app has all others itself. */
export const configurationDocument = (world: World, environment: string) => ({
  lastChangedOn: '14-03-2025',
  globalMessages: {
    basket_usp: { en: 'Pay by card in instalments', ar: 'ادفع ببطاقتك على أقساط شهرية' },
  },
  apiErrorMessages: {
    'voucher.not.found': { en: "We don't know this code. Please check it and try again." },
  },
  bloomreachConfig: { warehouseField: 'stockWarehouses' },
  crestleProductId: special.membership.id,
  DeveloperOptions: { isSessionPerfTrackingEnabled: environment === 'uat' },
  ...publishedSettingsOf(world),
});
