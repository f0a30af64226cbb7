/*
 * Serves help about orders: the topics for an order status, the answer to a question, and the
 * shopper's verdict on an answer. Topics need no sign-in, while answers and feedback look the
 * order up through ownOrder. Feedback is added to a list that belongs to the world.
 */
import type { Context, Hono } from 'hono';
import { type HelpFeedback, helpAnswer, helpFeedback, helpTopics } from '../../orders/help';
import { findOrder } from '../../orders/orders';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { languageOf, needsContext } from './access';
import { refuse } from './refuse';

const HELP = '/api/order-operations/help';

/** Answers to questions about orders. */
export function orderHelpRoutes(app: Hono<SandboxEnv>): void {
  app.get(`${HELP}/topics`, needsContext, (c) =>
    c.json(helpTopics(c.req.query('status') ?? '', languageOf(c))),
  );

  // Goes by the e-mail address on the order, not by its owner. Callers check the sign-in first, so
  // there is an address to compare.
  const ownOrder = (c: Context<SandboxEnv>, number = '') => {
    const order = findOrder(c.var.world, number);
    return order?.email === shopperOf(c)?.email ? order : undefined;
  };

  /** The order, its parcel, which may be left empty, and the question. */
  app.get(`${HELP}/answers/*`, needsContext, (c) => {
    if (!shopperOf(c)) return refuse(c, 401, 'UNAUTHORIZED', 'Sign in first');
    const path = new URL(c.req.url).pathname.split('/answers/')[1];
    // Splitting comes before decoding, so a slash written as %2F stays inside its part.
    // "80000012//late" gives the number "80000012", an empty parcel and the question "late"; the
    // wildcard in the route lets such an empty part through.
    const [number, parcel = '', question = ''] = path.split('/').map(decodeURIComponent);
    const order = ownOrder(c, number);
    const answer = order && helpAnswer(order, parcel, question, languageOf(c));
    return answer ? c.json(answer) : refuse(c, 404, 'ANSWER_NOT_FOUND');
  });

  app.post(`${HELP}/feedback`, needsContext, async (c) => {
    const feedback = await c.req.json<HelpFeedback>();
    if (!shopperOf(c)) return refuse(c, 401, 'UNAUTHORIZED', 'Sign in first');
    if (!ownOrder(c, feedback.orderId)) return refuse(c, 404, 'ORDER_NOT_FOUND');
    // The type is checked instead of the truth of the value, because false is a valid verdict.
    if (!feedback.questionId || typeof feedback.isHelpful !== 'boolean') {
      return refuse(c, 400, 'FEEDBACK_INCOMPLETE');
    }
    helpFeedback(c.var.world).push(feedback);
    return c.json({ status: 'SUCCESS' });
  });
}
