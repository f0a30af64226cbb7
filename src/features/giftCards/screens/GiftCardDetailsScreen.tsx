import { useEffect } from 'react';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useParams } from '@/navigation/useAppNavigation';
import { usePageData } from '@/store/usePageData';
import { GiftCardForm } from '../components/GiftCardForm';
import { GiftCardService } from '../services/GiftCardService';

export interface GiftCardParams {
  /** Code of the gift card. Tiles of the Broadleaf catalogue also name the article. */
  code?: string;
  productId?: string;
  name?: string;
  /** The amount that was chosen on the card's product page. */
  worth?: number;
}

/** A gift card on sale: with it a purchase begins. */
export function GiftCardDetailsScreen() {
  const { t } = useTranslation();
  const { code, productId = '', name, worth } = useParams<'giftCardDetails'>();
  const productCode = code || productId;
  useEffect(() => {
    AnalyticsServiceHelper.trackScreenName({ ga: 'Gift Cards', screen_class: 'GiftCardLandingScreen' });
  }, []);
  const { data: product, progress } = usePageData(GiftCardService.loadGiftCard, productCode);
  return (
    <ToolbarPage title={name || t('giftCard:giftCardTitle')} isGrey>
      <StateAwareComponent
        {...progress}
        renderComponent={product && <GiftCardForm product={product} worth={worth} />}
      />
    </ToolbarPage>
  );
}
