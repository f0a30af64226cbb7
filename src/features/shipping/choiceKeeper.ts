import { changeCart } from '@/features/cart/services/changeCart';
import { messageOf } from '@/store/request';
import type { DeliveryChoice } from './models/deliveryChoice';

interface ChoiceState {
  /** The choice that the shopper sees. */
  choice: DeliveryChoice;
  /** The cart does not have it yet. */
  isChanging: boolean;
}

/**
 * Changes the cart to the wanted choice with as few calls as possible. Call `agree` after each answer, because
 * earlier changes remain when a later call fails.
 */
export type WriteChoice = (
  wanted: DeliveryChoice,
  had: DeliveryChoice,
  agree: (change: Partial<DeliveryChoice>) => void,
) => Promise<void>;

/** No place, and so no time either. */
export const NO_PLACE = { address: undefined, storeCode: undefined, pointId: undefined, slots: {} };

/** The cart's delivery after a change with a lost answer. All of it is sent again before the payment. */
export const UNKNOWN = { ...NO_PLACE, isSameDay: undefined };

const PLACES = { home: 'address', store: 'storeCode', point: 'pointId' } as const;

/**
 * Takes mode, place and time from the cart. Choices for the other modes stay, and so does a place while the cart has
 * none.
 */
function backTo(agreed: DeliveryChoice, seen: DeliveryChoice): DeliveryChoice {
  const { mode, isSameDay, slots } = agreed;
  const place = PLACES[mode];
  return {
    ...seen,
    mode,
    isSameDay,
    [place]: agreed[place] ?? seen[place],
    slots: { ...seen.slots, [mode]: slots[mode] },
  };
}

/**
 * Synchronises the cart with the shopper's choice. A choice shows at once and waits in the queue of cart changes.
 * Choices that were replaced before their turn are never sent, and refused ones are undone.
 */
export function choiceKeeper(
  start: DeliveryChoice,
  write: WriteChoice,
  onFailure: (message: string) => void,
  {
    /** The cart's delivery at the beginning, where it differs. */
    had = start,
    /** Removes parts that the cart no longer allows. Returns the same object when there are none. */
    allowed = (choice: DeliveryChoice) => choice,
  } = {},
) {
  let state: ChoiceState = { choice: start, isChanging: false };
  let agreed = had;
  let latest: Promise<boolean> = Promise.resolve(true);
  let turn = 0;
  const listeners = new Set<() => void>();

  /** Checked at each read, because new goods in the cart may not allow the choice. */
  function get(): ChoiceState {
    const choice = allowed(state.choice);
    if (choice !== state.choice) state = { ...state, choice };
    return state;
  }

  function set(change: Partial<ChoiceState>): void {
    state = { ...state, ...change };
    for (const tell of listeners) tell();
  }

  async function bringToCart(): Promise<boolean> {
    turn += 1;
    const own = turn;
    set({ isChanging: true });
    try {
      await changeCart({
        unknownReason: 'checkOut:deliveryNotChanged',
        async send() {
          if (own !== turn) return;
          await write(get().choice, agreed, (change) => {
            agreed = { ...agreed, ...change };
          });
        },
      });
    } catch (error) {
      if (own !== turn) return false;
      set({ choice: backTo(agreed, state.choice), isChanging: false });
      onFailure(messageOf(error));
      return false;
    }
    if (own === turn) set({ isChanging: false });
    return true;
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
      latest = bringToCart();
      return latest;
    },
    /** True only when the cart has this choice, and the shopper none after it. */
    async confirm(change: Partial<DeliveryChoice>): Promise<boolean> {
      const taken = this.choose(change);
      const own = turn;
      return (await taken) && own === turn;
    },
    /** Stores a change that is sent to the cart only with the last step. */
    note(change: Partial<DeliveryChoice>): void {
      set({ choice: { ...state.choice, ...change } });
    },
    /**
     * Applies a change that the shopper didn't make, such as a deleted address. An undo doesn't bring the old value
     * back.
     */
    amend(mend: (choice: DeliveryChoice) => DeliveryChoice): void {
      agreed = mend(agreed);
      set({ choice: mend(state.choice) });
    },
    /** Called when the cart may have another delivery by now. */
    doubt(): void {
      agreed = { ...agreed, ...UNKNOWN };
    },
    /** Resolves with true when the cart has the shown choice. Failed changes have been undone by then. */
    async settled(): Promise<boolean> {
      if (state.isChanging) {
        for (let awaited: unknown; awaited !== latest; ) {
          awaited = latest;
          await latest;
        }
        if (!(await latest)) return false;
      }
      const { choice } = get();
      const { mode, isSameDay = false } = choice;
      const place = PLACES[mode];
      const isPlaceKnown = agreed[place] !== undefined || choice[place] === undefined;
      const isKnown = mode === agreed.mode && isSameDay === (agreed.isSameDay ?? false) && isPlaceKnown;
      return isKnown || this.choose({});
    },
  };
}

export type ChoiceKeeper = ReturnType<typeof choiceKeeper>;
