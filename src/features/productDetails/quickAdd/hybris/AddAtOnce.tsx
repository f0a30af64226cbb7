import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { AlertHelper } from '@/components/notice/AlertHelper';
import type { QuickAddProps } from '@/features/cart/quickAdd/quickAddSheet';
import { UserSelector } from '@/features/session/state/UserSelector';
import { wordList } from '@/i18n/wordList';
import { pricesFor } from '@/models/employeePrice';
import { NotifySheet } from '../../components/NotifySheet';
import { isListedInStock, pictureOf } from '../listedChoices';
import { addListedProduct } from './addListed';
import { finishAdd } from './finishAdd';

/** Adds a product without a choice. When it is sold out, the shopper can ask for a notification. */
export function AddAtOnce(props: QuickAddProps) {
  const { product, onOpened, onClose, mayOpen = () => true } = props;
  const store = useStore<RootState>();
  const [isOpen] = useState(mayOpen);
  const [size] = product.size;
  const code = size?.code ?? product.id;
  const isSoldOut = !isListedInStock(product) || size?.isInstock === false;

  async function add(): Promise<void> {
    const refusal = await addListedProduct(props, { product, code, selectedSize: size?.code });
    if (refusal !== undefined) {
      AlertHelper.error({ message: refusal });
      onClose();
      return;
    }
    finishAdd(props, {
      code,
      name: product.name,
      picture: pictureOf(product),
      choice: wordList([product.color, size?.size]),
      price: pricesFor(product, UserSelector.isEmployee(store.getState())).price,
    });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: pressed once, added once
  useEffect(() => {
    if (!isSoldOut) add();
    else if (isOpen) onOpened?.();
    else onClose();
  }, []);
  return isSoldOut && <NotifySheet productId={code} isVisible={isOpen} onClose={onClose} />;
}
