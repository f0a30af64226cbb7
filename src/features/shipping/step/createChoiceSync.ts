import { changeCart } from '@/features/cart/services/changeCart';
import { messageOf } from '@/store/request';
import { type DeliveryChoice, getPlaceKey } from '../models/deliveryChoice';

interface ChoiceState {
  /** The choice that the shopper sees. */
  choice: DeliveryChoice;
  /** The cart does not have it yet. */
  isChanging: boolean;
}

/**
 * Changes the cart's delivery to `choice` with as few calls as possible. Call `markApplied` after each response,
 * because earlier changes remain when a later call fails.
 */
export type WriteChoice = (
  choice: DeliveryChoice,
  cartChoice: DeliveryChoice,
  markApplied: (change: Partial<DeliveryChoice>) => void,
) => Promise<void>;

/** No place, and so no time either. */
export const NO_PLACE = { address: undefined, storeCode: undefined, pointId: undefined, slots: {} };

/** The cart's delivery after a change with a lost answer. All of it is sent again before the payment. */
export const UNKNOWN_DELIVERY = { ...NO_PLACE, isSameDay: undefined };

const PLACES = { home: 'address', store: 'storeCode', point: 'pointId' } as const;

/**
 * Takes mode, place and time from the cart. Choices for the other modes stay, and so does a place while the cart has
 * none.
 */
function revertToCartChoice(cartChoice: DeliveryChoice, shownChoice: DeliveryChoice): DeliveryChoice {
  const { mode, isSameDay, slots } = cartChoice;
  const place = PLACES[mode];
  return {
    ...shownChoice,
    mode,
    isSameDay,
    [place]: cartChoice[place] ?? shownChoice[place],
    slots: { ...shownChoice.slots, [mode]: slots[mode] },
  };
}

/**
 * Synchronises the cart with the shopper's choice. A choice shows at once and waits in the queue of cart changes.
 * Choices that were replaced before their turn are never sent, and refused ones are undone.
 */
export function createChoiceSync(
  initialChoice: DeliveryChoice,
  writeToCart: WriteChoice,
  onFailure: (message: string) => void,
  {
    /** Tells which cart is delivered, if that isn't the basket. */
    cartId = undefined as (() => string) | undefined,
    /** The cart's delivery at the beginning, where it differs. */
    initialCartChoice = initialChoice,
    /** Removes parts that the cart no longer allows. Returns the same object when there are none. */
    limitChoice = (choice: DeliveryChoice) => choice,
    /** Called with each choice of the shopper, and with what is left of it after a refusal. */
    remember = (_choice: DeliveryChoice): void => {},
  } = {},
) {
  let state: ChoiceState = { choice: initialChoice, isChanging: false };
  let cartChoice = initialCartChoice;
  let lastSync: Promise<boolean> = Promise.resolve(true);
  let syncNumber = 0;
  const listeners = new Set<() => void>();

  /** Checked at each read, because new goods in the cart may not allow the choice. */
  function get(): ChoiceState {
    const choice = limitChoice(state.choice);
    if (choice !== state.choice) state = { ...state, choice };
    return state;
  }

  function set(change: Partial<ChoiceState>): void {
    state = { ...state, ...change };
    if (change.choice) remember(change.choice);
    for (const notify of listeners) notify();
  }

  async function sendToCart(): Promise<boolean> {
    syncNumber += 1;
    const thisSync = syncNumber;
    set({ isChanging: true });
    try {
      await changeCart({
        cartId,
        fallbackText: 'checkOut:deliveryNotChanged',
        async send() {
          if (thisSync !== syncNumber) return;
          await writeToCart(get().choice, cartChoice, (change) => {
            cartChoice = { ...cartChoice, ...change };
          });
        },
      });
    } catch (error) {
      if (thisSync !== syncNumber) return false;
      set({ choice: revertToCartChoice(cartChoice, state.choice), isChanging: false });
      onFailure(messageOf(error));
      return false;
    }
    if (thisSync === syncNumber) set({ isChanging: false });
    return true;
  }

  function send(): Promise<boolean> {
    lastSync = sendToCart();
    return lastSync;
  }

  return {
    get,
    subscribe(listener: () => void): () => void {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    /** Resolves with true once the cart has this choice, or a later one. */
    choose(change: Partial<DeliveryChoice>): Promise<boolean> {
      set({ choice: { ...state.choice, ...change } });
      return send();
    },
    /** True only when the cart has this choice, and the shopper none after it. */
    async sendAndConfirm(): Promise<boolean> {
      const sync = send();
      const thisSync = syncNumber;
      return (await sync) && thisSync === syncNumber;
    },
    /** Stores a change that is sent to the cart only with the last step. */
    chooseWithoutSending(change: Partial<DeliveryChoice>): void {
      set({ choice: { ...state.choice, ...change } });
    },
    /** Shows what the shop proposes. It isn't remembered, because the shopper hasn't chosen it. */
    propose(change: Partial<DeliveryChoice>): void {
      state = { ...state, choice: { ...state.choice, ...change } };
      set({});
    },
    /**
     * Applies a change that the shopper didn't make, such as a deleted address. An undo doesn't bring the old value
     * back.
     */
    correctWithoutSending(correction: (choice: DeliveryChoice) => DeliveryChoice): void {
      cartChoice = correction(cartChoice);
      set({ choice: correction(state.choice) });
    },
    /** Prices and times of the chosen way of delivery are known once the cart has it. */
    async waitForMode(): Promise<void> {
      while (state.isChanging && cartChoice.mode !== get().choice.mode) await lastSync;
    },
    /** Called when the cart may have another delivery by now. */
    forgetCartChoice(): void {
      cartChoice = { ...cartChoice, ...UNKNOWN_DELIVERY };
    },
    /**
     * Waits for all changes, and sends the choice again when the cart's delivery is unknown. True when that worked or
     * wasn't needed; failed changes have been undone by then. Before a request with the whole choice, only the mode
     * must be known.
     */
    async syncWithCart({ isModeEnough = false } = {}): Promise<boolean> {
      if (state.isChanging) {
        while (state.isChanging) await lastSync;
        if (!(await lastSync)) return false;
      }
      const { choice } = get();
      const { mode, isSameDay = false } = choice;
      const place = getPlaceKey(choice);
      const isPlaceInCart = place === undefined || place === getPlaceKey(cartChoice);
      const isRestInCart = isPlaceInCart && isSameDay === (cartChoice.isSameDay ?? false);
      const isChoiceInCart = mode === cartChoice.mode && (isModeEnough || isRestInCart);
      return isChoiceInCart || send();
    },
  };
}

export type ChoiceSync = ReturnType<typeof createChoiceSync>;
