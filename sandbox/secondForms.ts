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

const flagAsText = (value: unknown) => (typeof value === 'boolean' ? String(value) : value);

/** Calls about products, to either back end, and pages of content, which name products. */
const WITH_NUMBERS = /\/(api\/(catalog|inventory)|products|facets|stock)\/|\/(content|cmsPage)\b/;

/** A number as text, and a text of digits as number. */
function swapType(value: unknown): unknown {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' && /^[1-9]\d{0,14}$/.test(value) ? Number(value) : value;
}

/** The second form of such an answer has other types for its flags or numbers. */
export async function withOtherTypes(path: string, answer: Response): Promise<Response> {
  const isJson = answer.headers.get('content-type')?.includes('json');
  const changes = [WITH_FLAGS.test(path) && flagAsText, WITH_NUMBERS.test(path) && swapType];
  const change = (_: string, value: unknown) =>
    changes.reduce<unknown>((now, step) => (step ? step(now) : now), value);
  return isJson && changes.some(Boolean)
    ? new Response(JSON.stringify(await answer.json(), change), answer)
    : answer;
}
