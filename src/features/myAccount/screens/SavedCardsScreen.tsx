import { useState } from 'react';
import { AlertModal } from '@/components/modal/AlertModal';
import { EmptyState } from '@/components/state/EmptyState';
import { ListSkeleton } from '@/components/state/ListSkeleton';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { useTranslation } from '@/i18n/useTranslation';
import { usePageData } from '@/store/usePageData';
import { useReloadAfterChange } from '@/store/useReloadAfterChange';
import { AccountPage } from '../components/AccountPage';
import { SavedCardTile } from '../components/SavedCardTile';
import type { SavedCard } from '../services/SavedCard';
import { savedCards } from '../services/savedCards';

/** The shopper's cards, with buttons to prefer or delete one. */
export function SavedCardsScreen() {
  const { t } = useTranslation();
  const { data: cards = [], reload, progress } = usePageData(savedCards.load);
  const { isChanging, change } = useReloadAfterChange(reload);
  const [cardToRemove, setCardToRemove] = useState<SavedCard>();

  const remove = () => {
    if (!cardToRemove) return;
    setCardToRemove(undefined);
    change(savedCards.remove(cardToRemove));
  };

  return (
    <AccountPage title={t('myAccount:savedCards')}>
      <StateAwareComponent
        {...progress}
        renderLoading={<ListSkeleton />}
        empty={cards.length === 0}
        renderEmpty={
          <EmptyState
            icon="saved-cards-menu"
            title={t('myAccount:noCards')}
            text={t('myAccount:noCardsContent')}
          />
        }
        renderComponent={cards.map((card) => (
          <SavedCardTile
            key={card.id}
            card={card}
            onPrefer={() => change(savedCards.prefer(card))}
            onRemove={() => setCardToRemove(card)}
          />
        ))}
      />
      <LoadingSpinner visible={isChanging} />
      <AlertModal
        visible={cardToRemove !== undefined}
        title={t('myAccount:deleteCardTitle')}
        description={cardToRemove && `\u2066•••• ${cardToRemove.number.slice(-4)}\u2069`}
        confirmText={t('common:delete')}
        cancelText={t('common:cancel')}
        onConfirmPress={remove}
        onCancelPress={() => setCardToRemove(undefined)}
        testId="askDeleteCard"
      />
    </AccountPage>
  );
}
