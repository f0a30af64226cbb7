import { useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { AddedProduct } from '../components/AddedSheet';
import type { ChoicePrompt } from './useChoicePrompt';

/** The sheet after an add, which replaces the one with choices. Shoppers who have left the page see a short notice. */
export function useAddedSheet(navigation: AppNavigation, choicePrompt: ChoicePrompt) {
  const [products, setProducts] = useState<readonly AddedProduct[]>([]);
  const [isVisible, setVisible] = useState(false);
  /** Shows a short notice in place of the sheet. */
  function showNotice(): void {
    choicePrompt.setOpen(false);
    AlertHelper.success({ title: I18nService.t('discovery:addToBasketToastMsg') });
  }
  return {
    products,
    isVisible,
    close: () => setVisible(false),
    showNotice,
    show(added: readonly AddedProduct[]): void {
      if (navigation.isFocused()) {
        choicePrompt.setOpen(false);
        setProducts(added);
        setVisible(true);
      } else showNotice();
    },
  };
}
