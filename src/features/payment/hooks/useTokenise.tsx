import { useRef, useState } from 'react';
import { CheckoutGateway } from '../CheckoutGateway';
import type { TokenisedCard, TypedCard } from '../CheckoutGatewayTypes';
import { CardGateway } from '../components/CardGateway';

/** Sends a typed card to its gateway. Only the first answer counts. */
export function useTokenise() {
  const [html, setHtml] = useState<string>();
  const waiting = useRef<(answer: unknown) => void>(undefined);

  const onAnswer = (answer: unknown): void => {
    setHtml(undefined);
    waiting.current?.(answer);
    waiting.current = undefined;
  };

  return {
    /** Rejects with the problem of the card. */
    async tokenise(card: TypedCard): Promise<TokenisedCard> {
      const page = await CheckoutGateway.sendCard(card);
      if (typeof page !== 'string') return page;
      const answer = await new Promise((resolve) => {
        waiting.current = resolve;
        setHtml(page);
      });
      return CheckoutGateway.cardFrom(answer);
    },
    gateway: html === undefined ? null : <CardGateway html={html} onAnswer={onAnswer} />,
  };
}
