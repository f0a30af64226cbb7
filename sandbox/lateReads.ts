import type { MiddlewareHandler } from 'hono';
import type { SandboxEnv } from './service';
import { shopperOf } from './services/caller';
import { worldState } from './world';

/**
 * Lists and records that show a change only later, as those of most shops do: the first read after a change is answered
 * as before it.
 */
const LATE_READS: Record<string, [read: RegExp, change: RegExp]> = {
  profile: [
    /\/(users|customers)\/[^/]+$/,
    /\/(users|customers)\/[^/]+(\/captcha|\/consent|\/location|.*verifyOtp|.*forceupdate|\/otp\/check)?$/,
  ],
  addresses: [/\/addresses$/, /\/addresses/],
  cards: [/\/(paymentdetails|saved-payments)$/, /\/(paymentdetails|saved-payments|setDefaultPayment)\//],
  reviews: [/\/users\/[^/]+\/reviews$/, /reviews$/],
  newsletters: [/\/subscriptions$/, /\/subscriptions$/],
  membership: [/\/(users\/[^/]+\/loyalty(\/lookup)?|loyalty\/members?)$/, /\/loyalty\//],
  partnerOffers: [/\/(merchantdetails|merchants\/[^/]+\/?)$/, /\/redeem$/],
  lists: [
    /\/(item-lists\/lists|mylists(\/(names|products|productCodes))?|wishlist\/current\/getProductCodes)$/,
    /\/(item-lists|mylists|wishlist)/,
  ],
  defaultStores: [/\/(getCustomerDefaultPOS|default-store)$/, /\/(updateDefaultPOS|default-store)/],
  orders: [/(orders(\/[^/]+(\/returns)?)?|\/return-status\/[^/]+)$/, /order(?!-history)|return|nps$/],
};

/** Later reads show the change, even if nobody has read meanwhile. */
const LONGEST_DELAY_MS = 10_000;

interface Answer {
  text: string;
  changedBy: RegExp;
  /** When something was changed since this answer. */
  changedAt: number;
}

const answersOf = worldState('last answers', () => new Map<string, Answer>());

export const answerLate: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  await next();
  if (!c.res.ok) return;
  const answers = answersOf(c.var.world);
  if (c.req.method !== 'GET') {
    for (const answer of answers.values())
      if (answer.changedBy.test(c.req.path)) answer.changedAt = Date.now();
    return;
  }
  const [, changedBy] = Object.values(LATE_READS).find(([read]) => read.test(c.req.path)) ?? [];
  if (!changedBy) return;
  const call = `${c.req.url} ${shopperOf(c)?.id}`;
  const earlier = answers.get(call);
  const text = await c.res.clone().text();
  answers.set(call, { text, changedBy, changedAt: 0 });
  if (earlier && Date.now() - earlier.changedAt < LONGEST_DELAY_MS) c.res = new Response(earlier.text, c.res);
};
