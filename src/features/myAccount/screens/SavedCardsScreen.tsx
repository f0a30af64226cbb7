import { AlertHelper } from '@/components/notice/AlertHelper';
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
  const askToRemove = (card: SavedCard) =>
    AlertHelper.showAlert(
      t('myAccount:deleteCardTitle'),
      `\u2066•••• ${card.number.slice(-4)}\u2069`,
      { text: t('common:delete'), onPress: () => change(savedCards.remove(card)) },
      { text: t('common:cancel') },
    );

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
            onRemove={() => askToRemove(card)}
          />
        ))}
      />
      <LoadingSpinner visible={isChanging} />
    </AccountPage>
  );
}
