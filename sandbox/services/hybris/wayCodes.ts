/*
 * Builds codeOf and wayCalled, with COD_PAYMENT_MODE given for cash.
 */
import { wayCodes } from '../../payment/wayCodes';

export const { codeOf, wayCalled } = wayCodes({ cash: 'COD_PAYMENT_MODE' });
