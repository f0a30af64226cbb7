import { wayCodes } from '../../payment/wayCodes';

export const { codeOf, wayCalled } = wayCodes();
