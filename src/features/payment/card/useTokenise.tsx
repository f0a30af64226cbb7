import { useState } from 'react';
import { CheckoutService } from '../checkout/CheckoutService';
import type { TokenisedCard, TypedCard } from '../checkout/CheckoutServiceTypes';
import { CardGatewayPage } from './CardGatewayPage';

interface Visit {
  html: string;
  /** Called with the gateway's answer; without one when the shopper has cancelled. Only the first call counts. */
  end: (told?: { answer: unknown }) => void;
}

/** Sends a typed card to its gateway. */
export function useTokenise() {
  const [visit, setVisit] = useState<Visit>();

  return {
    /** Resolves with nothing when the shopper cancels, and rejects with the problem of the card. */
    async tokenise(card: TypedCard): Promise<TokenisedCard | undefined> {
      const page = await CheckoutService.sendCard(card);
      if (typeof page !== 'string') return page;
      const told = await new Promise<{ answer: unknown } | undefined>((end) => setVisit({ html: page, end }));
      setVisit(undefined);
      return told && CheckoutService.cardFrom(told.answer);
    },
    gateway: visit ? (
      <CardGatewayPage
        html={visit.html}
        onAnswer={(answer) => visit.end({ answer })}
        onCancel={() => visit.end()}
      />
    ) : null,
  };
}
