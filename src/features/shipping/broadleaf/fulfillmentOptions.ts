import type { RootState } from '@/app/store/createStore';
import type { FulfillmentOption } from '@/features/cart/broadleaf/BroadleafCart';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import type { DeliveryMode } from '../models/deliveryChoice';

const STANDARD = 'Standard';
const NAMES = { store: 'Pick Up', point: 'Collection Point' } as const;

interface DeliveryWay {
  mode: DeliveryMode;
  hasLargeItems?: boolean;
  isExpress?: boolean;
}

function getOptionName({ mode, hasLargeItems, isExpress }: DeliveryWay): string {
  if (mode !== 'home') return NAMES[mode];
  return hasLargeItems ? `Concept Delivery ${isExpress ? 'Express' : 'Standard'}` : STANDARD;
}

/**
 * The option for that way. Options for large items are known by their description. Without any, only a name is sent,
 * and the service decides.
 */
export function pickOptionOrFallback(
  options: readonly FulfillmentOption[],
  way: DeliveryWay,
): FulfillmentOption {
  const findOption = (text: string) =>
    options.find(({ name, description }) => name === text || description === text);
  const name = getOptionName(way);
  const standardOption = way.mode === 'home' ? (findOption(STANDARD) ?? options[0]) : undefined;
  return findOption(name) ?? standardOption ?? { name };
}

/** The option to send the cart to a collection point; nothing if the partner doesn't take its goods. */
export const selectPointOption = (state: RootState): FulfillmentOption | undefined =>
  CartSelector.getFulfillmentOptions(state).find(({ name }) => name === NAMES.point);

/** The way of a cart's delivery by its option's name. */
export const readDeliveryMode = (optionName = ''): DeliveryMode =>
  (Object.keys(NAMES) as (keyof typeof NAMES)[]).find((mode) => NAMES[mode] === optionName) ?? 'home';
