import type { FulfillmentOption } from '@/features/cart/broadleaf/BroadleafCart';
import type { DeliveryMode } from '../models/deliveryChoice';

const STANDARD = 'Standard';
const NAMES = { store: 'Pick Up', point: 'Collection Point' } as const;

interface Wanted {
  mode: DeliveryMode;
  isLargeCart?: boolean;
  isExpress?: boolean;
}

function nameOf({ mode, isLargeCart, isExpress }: Wanted): string {
  if (mode !== 'home') return NAMES[mode];
  return isLargeCart ? `Concept Delivery ${isExpress ? 'Express' : 'Standard'}` : STANDARD;
}

/** The option for that way. When the cart's list lacks it, only its name is sent, and the service decides. */
export function optionFor(options: readonly FulfillmentOption[], wanted: Wanted): FulfillmentOption {
  const name = nameOf(wanted);
  return (
    options.find((option) => option.name === name) ??
    options.find((option) => wanted.mode === 'home' && option.name === STANDARD) ?? { name }
  );
}

/** The way of a cart's delivery by its option's name. */
export const modeOf = (optionName = ''): DeliveryMode =>
  (Object.keys(NAMES) as (keyof typeof NAMES)[]).find((mode) => NAMES[mode] === optionName) ?? 'home';
