import { useEffect, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { useParams } from '@/navigation/useAppNavigation';
import { createOrderFlow, INITIAL_STATE } from './orderFlow';
import type { StepState } from './prepareOrder';
import { sentOrders } from './sentOrders';

/** Time after which the shopper may leave the page without the outcome. */
const TIMEOUT_MS = 6000;

/** The place-order button, and what the step shows of its order. */
export function usePlaceOrder(step: Omit<StepState, 'cvv' | 'params'>) {
  const params = useParams<'payment'>();
  const [{ stage, missingInput, problem, cvvInput }, draw] = useState(INITIAL_STATE);
  const [isOutcomeLate, setLate] = useState(false);
  const { card, checkout } = step.payment;
  // Each card has its own security code.
  const cvv = cvvInput.cardId === card?.id ? cvvInput.cvv : '';
  const latestStep = useLatest<StepState>({ ...step, cvv, params });
  const [flow] = useState(() => createOrderFlow(() => latestStep.current, draw));
  const { updateState } = flow;

  const cartId = checkout?.ids.cartId;
  useEffect(
    () => (cartId ? sentOrders.listenForOutcome(cartId, flow.handleOutcome) : undefined),
    [cartId, flow],
  );
  useEffect(() => flow.start(), [flow]);
  useEffect(() => {
    if (stage !== 'awaitingOutcome') return;
    const timer = setTimeout(() => setLate(true), TIMEOUT_MS);
    return () => {
      clearTimeout(timer);
      setLate(false);
    };
  }, [stage]);

  return {
    stage,
    /** True when the shopper no longer has to wait for the outcome. */
    isOutcomeLate,
    missingInput,
    problem,
    closeProblem: () => updateState({ problem: undefined }),
    /** Clears what the last attempt showed. The code of a card that was just typed is kept. */
    resetInputs: (cardId = '', cvv = '') =>
      updateState({ problem: undefined, missingInput: undefined, cvvInput: { cardId, cvv } }),
    cvv,
    setCvv: (text: string) =>
      updateState({
        cvvInput: { cardId: card?.id ?? '', cvv: text },
        ...(missingInput === 'cvv' && { missingInput: undefined }),
      }),
    pay: flow.pay,
    isUnsent: flow.isUnsent,
  };
}
