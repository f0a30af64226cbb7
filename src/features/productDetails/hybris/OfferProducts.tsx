import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { pricesFor } from '@/models/employeePrice';
import { ProductRow } from '../components/ProductRow';
import type { OfferedProduct, PromotionRow } from './promotionProducts';

interface Props {
  promotion: PromotionRow;
  onPress: (product: OfferedProduct) => void;
  onAddPress?: (product: OfferedProduct) => void;
  /** Opens all products of the offer. */
  onBrowsePress: (address: string) => void;
}

/** A few products of an offer, and a link to all of them. */
export function OfferProducts({ promotion, onPress, onAddPress, onBrowsePress }: Props) {
  const { t } = useTranslation();
  const isEmployee = useSelector(UserSelector.isEmployee);
  return (
    <>
      <ProductRow
        title={promotion.title}
        description={promotion.description}
        products={promotion.products.map((product) => ({
          ...product,
          ...pricesFor(product.listed, isEmployee),
        }))}
        onPress={onPress}
        onAddPress={onAddPress}
      />
      <Button
        type="link"
        title={t('discovery:seeOffer')}
        onPress={() => onBrowsePress(promotion.browseUrl)}
        testIdButton="btnBrowsePromotion"
      />
    </>
  );
}
