import { useState } from 'react';
import type { TokenisedCard, TypedCard } from '../checkout/CheckoutServiceTypes';
import { CardTokenPage } from './CardTokenPage';
import { cardGateway } from './cardGateway';

interface GatewayVisit {
  html: string;
  /** Called with the gateway's answer; without one when the shopper has cancelled. Only the first call counts. */
  end: (result?: { answer: unknown }) => void;
}

/** Sends a typed card to its gateway. */
export function useTokenise() {
  const [gatewayVisit, setGatewayVisit] = useState<GatewayVisit>();

  return {
    /** Resolves with nothing when the shopper cancels, and rejects with the problem of the card. */
    async tokenise(card: TypedCard): Promise<TokenisedCard | undefined> {
      const page = await cardGateway.requestTokenOrBuildPage(card);
      if (typeof page !== 'string') return page;
      const result = await new Promise<{ answer: unknown } | undefined>((end) =>
        setGatewayVisit({ html: page, end }),
      );
      setGatewayVisit(undefined);
      return result && cardGateway.readTokenisedCard(result.answer, card);
    },
    gatewayPage: gatewayVisit ? (
      <CardTokenPage
        html={gatewayVisit.html}
        onAnswer={(answer) => gatewayVisit.end({ answer })}
        onCancel={() => gatewayVisit.end()}
      />
    ) : null,
  };
}
