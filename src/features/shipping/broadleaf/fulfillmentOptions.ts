import type { FulfillmentOption } from '@/features/cart/broadleaf/BroadleafCart';
import type { DeliveryMode } from '../models/deliveryChoice';

const STANDARD = 'Standard';
const NAMES = { store: 'Pick Up', point: 'Collection Point' } as const;

interface Wanted {
  mode: DeliveryMode;
  hasLargeItems?: boolean;
  isExpress?: boolean;
}

function nameOf({ mode, hasLargeItems, isExpress }: Wanted): string {
  if (mode !== 'home') return NAMES[mode];
  return hasLargeItems ? `Concept Delivery ${isExpress ? 'Express' : 'Standard'}` : STANDARD;
}

/**
 * The option for that way. Options for large items are known by their description. Without any, only a name is sent,
 * and the service decides.
 */
export function optionFor(options: readonly FulfillmentOption[], wanted: Wanted): FulfillmentOption {
  const called = (text: string) =>
    options.find(({ name, description }) => name === text || description === text);
  const name = nameOf(wanted);
  const usual = wanted.mode === 'home' ? (called(STANDARD) ?? options[0]) : undefined;
  return called(name) ?? usual ?? { name };
}

/** The way of a cart's delivery by its option's name. */
export const modeOf = (optionName = ''): DeliveryMode =>
  (Object.keys(NAMES) as (keyof typeof NAMES)[]).find((mode) => NAMES[mode] === optionName) ?? 'home';
