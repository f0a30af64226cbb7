import type { Entries } from '@/features/cart/models/Entries';
import type { Way } from './Way';

interface Props {
  lines: readonly Entries[];
  isOpen: boolean;
  onClose: () => void;
  onChosen: (way: Way) => void;
}

/** This root's delivery step brings each line in its own way. */
export const Division = (_props: Props) => null;
