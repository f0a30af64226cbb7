import { useState } from 'react';
import type { PayingCard } from './Checkout';
import type { TokenisedCard } from './CheckoutServiceTypes';
import { getCardKey } from './pickWay';

/** Cards that were typed in this step, before the saved ones. */
export function useTypedCards(savedCards: readonly PayingCard[]) {
  const [typedCards, setTypedCards] = useState<TokenisedCard[]>([]);
  // A typed card may be among the saved ones before `replaceBySavedCopies` removes it.
  const unsavedCards = typedCards
    .map(({ card }) => card)
    .filter(({ id }) => !savedCards.some((one) => one.id === id));
  return {
    cards: [...unsavedCards, ...savedCards],
    add: (tokenised: TokenisedCard) => setTypedCards((others) => [tokenised, ...others]),
    /** Gives up a card that can't pay any more. */
    remove: ({ id }: PayingCard) => setTypedCards((others) => others.filter(({ card }) => card.id !== id)),
    getGatewayRecord: (id: string) => typedCards.find(({ card }) => card.id === id)?.record,
    /** Removes cards that are saved by now. Returns the saved copy of the chosen one. */
    replaceBySavedCopies(loadedCards: readonly PayingCard[], chosenId?: string): PayingCard | undefined {
      const findSavedCopy = ({ card }: TokenisedCard) =>
        loadedCards.find((saved) => getCardKey(saved) === getCardKey(card));
      setTypedCards((others) => others.filter((one) => !findSavedCopy(one)));
      const chosenCard = typedCards.find(({ card }) => card.id === chosenId);
      return chosenCard && findSavedCopy(chosenCard);
    },
  };
}
