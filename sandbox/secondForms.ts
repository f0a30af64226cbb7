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

/** A number as text, and a text of digits as number. */
function swapType(value: unknown): unknown {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' && /^[1-9]\d{0,14}$/.test(value) ? Number(value) : value;
}

/**
 * Settings keep the types of the built-in ones, the engine's code and the map's coordinates are numbers, and the phone is
 * no outside service.
 */
const WITH_FIXED_TYPES = /\/(commerce\/config|geocoding|monetate|phone)\//;

/** The second form of an answer has other types for its numbers, and for some calls also for its flags. */
export async function withOtherTypes(path: string, answer: Response): Promise<Response> {
  if (!answer.headers.get('content-type')?.includes('json') || WITH_FIXED_TYPES.test(path)) return answer;
  const hasFlagsAsTexts = WITH_FLAGS.test(path);
  const change = (_: string, value: unknown) =>
    typeof value === 'boolean' && hasFlagsAsTexts ? String(value) : swapType(value);
  return new Response(JSON.stringify(await answer.json(), change), answer);
}
