import { useEffect, useReducer, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { useParams } from '@/navigation/useAppNavigation';
import type { PaymentParams } from '../PaymentParams';
import type { Step } from './gatherOrder';
import { AT_REST, orderFlow, type Shown } from './orderFlow';
import { sentOrders } from './sentOrders';

/** Milliseconds that a shopper waits without a way out. */
const TIMEOUT_MS = 6000;

const redraw = (shown: Shown, news: Partial<Shown>): Shown => ({ ...shown, ...news });

/** The place-order button, and what the step shows of its order. */
export function usePlaceOrder(step: Omit<Step, 'cvv' | 'params'>) {
  const params = useParams<PaymentParams>();
  const [{ stage, missing, problem, typed }, show] = useReducer(redraw, AT_REST);
  const [isLate, setLate] = useState(false);
  const { card, checkout } = step.payment;
  // Each card has its own security code.
  const cvv = typed.cardId === card?.id ? typed.cvv : '';
  const latest = useLatest<Step>({ ...step, cvv, params });
  const [flow] = useState(() => orderFlow(() => latest.current, show));

  const cartId = checkout?.ids.cartId;
  useEffect(() => (cartId ? sentOrders.listen(cartId, flow.hear) : undefined), [cartId, flow]);
  useEffect(() => flow.begin(), [flow]);
  useEffect(() => {
    if (stage !== 'sent') return;
    const timer = setTimeout(() => setLate(true), TIMEOUT_MS);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [stage]);

  return {
    stage,
    /** True when the shopper no longer has to wait for the answer. */
    isLate,
    missing,
    problem,
    closeProblem: () => show({ problem: undefined }),
    /** Starts again with another way to pay. The code of a card that was just typed is kept. */
    beginWith: (cardId = '', cvv = '') =>
      show({ problem: undefined, missing: undefined, typed: { cardId, cvv } }),
    cvv,
    onCVVChanged: (text: string) =>
      show({
        typed: { cardId: card?.id ?? '', cvv: text },
        ...(missing === 'cvv' && { missing: undefined }),
      }),
    pay: flow.pay,
    isOpen: flow.isOpen,
  };
}
