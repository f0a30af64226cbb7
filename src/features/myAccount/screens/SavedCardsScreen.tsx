import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AlertModal } from '@/components/modal/AlertModal';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ListSkeleton } from '@/components/state/ListSkeleton';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { NothingYet } from '@/components/state/NothingYet';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { noticeOfFailure } from '@/store/noticeOfFailure';
import { AccountPage } from '../components/AccountPage';
import { SavedCardTile } from '../components/SavedCardTile';
import type { SavedCard } from '../services/SavedCard';
import { savedCards } from '../services/savedCards';

/** The shopper's cards, with buttons to prefer or delete one. */
export function SavedCardsScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const cards = useSelector(savedCards.read);
  const isLoading = useSelector(savedCards.isLoading);
  const failure = useSelector(UserSelector.getUserPaymentsErrorMessage);
  const notPreferred = useSelector(UserSelector.getSetDefaultPaymentCardErrorMessage);
  const isPreferring = useSelector(UserSelector.getSetDefaultPaymentCardLoading);
  const isDeleting = useSelector(UserSelector.getDeletePaymentCardLoading);
  const [toRemove, setToRemove] = useState<SavedCard>();

  const load = useCallback(() => {
    dispatch(savedCards.load());
  }, [dispatch]);
  useFocusEffect(load);
  const wasPreferring = useRef(false);
  useEffect(() => {
    // The store keeps the failure of an earlier visit.
    if (wasPreferring.current && !isPreferring) {
      if (notPreferred) AlertHelper.error({ message: notPreferred });
      load();
    }
    wasPreferring.current = isPreferring;
  }, [isPreferring, notPreferred, load]);

  const remove = () => {
    if (!toRemove) return;
    setToRemove(undefined);
    dispatch(savedCards.remove(toRemove, noticeOfFailure(load)));
  };

  return (
    <AccountPage title={t('myAccount:savedCards')} onBackPress={navigation.goBack}>
      <StateAwareComponent
        error={cards.length === 0 ? failure : ''}
        onErrorPress={load}
        loading={isLoading && cards.length === 0}
        renderLoading={<ListSkeleton />}
        empty={cards.length === 0}
        renderEmpty={
          <NothingYet
            icon="saved-cards-menu"
            title={t('myAccount:noCards')}
            text={t('myAccount:noCardsContent')}
          />
        }
        renderComponent={cards.map((card) => (
          <SavedCardTile
            key={card.id}
            card={card}
            onPrefer={() => dispatch(savedCards.prefer(card))}
            onRemove={() => setToRemove(card)}
          />
        ))}
      />
      <LoadingSpinner visible={isPreferring || isDeleting} />
      <AlertModal
        visible={toRemove !== undefined}
        title={t('myAccount:deleteCardTitle')}
        description={toRemove && `\u2066•••• ${toRemove.number.slice(-4)}\u2069`}
        confirmText={t('common:delete')}
        cancelText={t('common:cancel')}
        onConfirmPress={remove}
        onCancelPress={() => setToRemove(undefined)}
        testId="askDeleteCard"
      />
    </AccountPage>
  );
}
