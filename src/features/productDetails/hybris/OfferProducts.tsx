import { Button } from '@/components/button/Button';
import { useTranslation } from '@/i18n/useTranslation';
import { ProductRow, type RowProduct } from '../components/ProductRow';
import type { PromotionRow } from './promotionProducts';

interface Props {
  promotion: PromotionRow;
  onPress: (product: RowProduct) => void;
  /** To all that belongs to the offer. */
  onBrowsePress: (address: string) => void;
}

/** A few products of an offer, and the way to the others. */
export function OfferProducts({ promotion: { browseUrl, ...row }, onPress, onBrowsePress }: Props) {
  const { t } = useTranslation();
  return (
    <>
      <ProductRow {...row} onPress={onPress} />
      <Button
        type="link"
        title={t('discovery:seeOffer')}
        onPress={() => onBrowsePress(browseUrl)}
        textClassName="checkout:ctaText"
        testIdButton="btnBrowsePromotion"
      />
    </>
  );
}
