import type { Entries } from '@/features/cart/models/Entries';
import type { Way } from './Way';

interface Props {
  lines: readonly Entries[];
  isOpen: boolean;
  onClose: () => void;
  onChosen: (way: Way) => void;
}

/** Hybris orders may mix both ways. */
export const Division = (_props: Props) => null;
