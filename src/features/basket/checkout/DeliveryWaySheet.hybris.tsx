import type { CartLine } from '@/features/cart/models/CartLine';
import type { DeliveryWay } from './DeliveryWay';

interface Props {
  lines: readonly CartLine[];
  isOpen: boolean;
  onClose: () => void;
  onChosen: (way: DeliveryWay) => void;
}

/** Hybris orders may mix both ways. */
export const DeliveryWaySheet = (_props: Props) => null;
