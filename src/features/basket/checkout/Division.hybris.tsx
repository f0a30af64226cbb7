import type { CartLine } from '@/features/cart/models/CartLine';
import type { Way } from './Way';

interface Props {
  lines: readonly CartLine[];
  isOpen: boolean;
  onClose: () => void;
  onChosen: (way: Way) => void;
}

/** Hybris orders may mix both ways. */
export const Division = (_props: Props) => null;
