import { isHybris } from '@/root';
import { changeCart } from '../services/changeCart';
import type { Codes } from './Codes';
import { removeCode, sendCode } from './codeCalls';

/** Only Broadleaf answers with the whole cart. */
const readAfter = isHybris ? 'now' : undefined;

export const cartCodes: Codes = {
  addCode: (code) =>
    changeCart({ fallbackText: 'checkOut:codeNotApplied', readAfter, send: () => sendCode(code) }),
  removeCode: (code) => changeCart({ readAfter, send: () => removeCode(code) }),
};
