import { off } from './service';
import type { World } from './world';

/**
 * Some answers may come in either of two forms: under another name, as text instead of a number, one thing in place of
 * a list. Services send the form that is named first, and with this switch at the commerce gateway the other one.
 * SECOND_FORMS=1 turns it on for every visitor, a test run for instance.
 */
export const secondFormsSwitch = off('secondForms', 'Services send the second of two allowed forms');

export const inSecondForm = (world: World): boolean =>
  (world.settingsOf('commerce').switches.secondForms ?? (process.env.SECOND_FORMS ? 'on' : 'off')) === 'on';

/** Calls to Broadleaf about products, baskets and orders. */
const WITH_FLAGS =
  /broadleaf\/api\/(catalog|inventory|cart-operations|checkout-operations|order-operations)\//;

/** Those about baskets. */
const WITH_NUMBERS = /broadleaf\/api\/(cart-operations|checkout-operations)\//;

/** The second form of such an answer has texts for its flags, that of a basket also for its numbers. */
export async function withValuesAsTexts(path: string, answer: Response): Promise<Response> {
  const isJson = answer.headers.get('content-type')?.includes('json');
  if (!isJson || !WITH_FLAGS.test(path)) return answer;
  const json = await answer.json();
  const types = WITH_NUMBERS.test(path) ? ['boolean', 'number'] : ['boolean'];
  const text = JSON.stringify(json, (_, value) => (types.includes(typeof value) ? String(value) : value));
  return new Response(text, answer);
}
