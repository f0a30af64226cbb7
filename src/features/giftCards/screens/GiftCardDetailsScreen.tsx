import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { GA } from '@/utils/AppConstants';
import { GiftCardForm } from '../components/GiftCardForm';
import { GiftCardPage } from '../components/GiftCardPage';
import { openGiftCardList } from '../openGiftCardList';
import { GiftCardActions } from '../state/GiftCardActions';
import { GiftCardSelector } from '../state/GiftCardSelector';

interface Params {
  /** Code of the gift card. Tiles of the Broadleaf catalogue also name the article. */
  code: string;
  productId: string;
  name: string;
}

/** A gift card on sale: with it a purchase begins. */
export function GiftCardDetailsScreen() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const { code, productId, name } = useParams<Params>();
  const productCode = code || productId;
  const held = useSelector(GiftCardSelector.giftCardProduct);
  const isLoading = useSelector(GiftCardSelector.giftCardProductLoading);
  const error = useSelector(GiftCardSelector.giftCardProductError);
  // Typed text survives a sign-in, which empties the store.
  const product = useRef(held);
  product.current = held ?? product.current;

  useEffect(() => {
    AnalyticsServiceHelper.trackScreenName({ ga: GA.giftCard, screen_class: 'GiftCardLandingScreen' });
  }, []);
  const isFocused = useIsFocused();
  const [asked, setAsked] = useState<string>();
  const load = useCallback(() => {
    setAsked(productCode);
    dispatch(GiftCardActions.fetchGiftCardDetails({ productCode }));
  }, [dispatch, productCode]);
  // A product that is opened elsewhere ends the request.
  const isMissing = asked !== productCode || !(product.current || isLoading || error);
  useEffect(() => {
    if (isMissing && isFocused) load();
  }, [isMissing, isFocused, load]);

  return (
    <GiftCardPage title={name || t('giftCard:giftCardTitle')}>
      <StateAwareComponent
        error={product.current || isLoading ? '' : error}
        onErrorPress={load}
        loading={!product.current}
        renderComponent={
          product.current && (
            <GiftCardForm product={product.current} onDone={() => openGiftCardList(navigation)} />
          )
        }
      />
    </GiftCardPage>
  );
}
