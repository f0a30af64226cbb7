import { View } from 'react-native';
import { GiftCardRecipientForm } from '@/components/form/shopper/GiftCardRecipientForm';
import { StockLine } from '@/components/product/StockLine';
import { Text } from '@/components/text/Text';
import { maxQuantity } from '@/features/cart/models/maxQuantity';
import { isColourOrDesign, variantOptionsOf } from '@/features/product/broadleaf/variants/options';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { QuantityStepper } from '../../components/QuantityStepper';
import { RegularSizesLink } from '../../components/RegularSizesLink';
import { stockNote } from '../../facts/stockNote';
import { OtherSizes } from '../OtherSizes';
import { needsDelivery, type PageFacts } from '../pageFacts';
import { Colours, Sizes } from '../VariantChoices';

export const ColourChoice = ({ choice, page }: PageFacts) => <Colours {...page} choice={choice} />;

/** Shown on the page, and in the sheet that asks for a size. */
export const SizeChoice = ({ choice, page }: PageFacts) => <Sizes {...page} choice={choice} />;

/** Articles with sizes show their stock on the sizes. */
export const hasStockLine = (facts: PageFacts): boolean =>
  needsDelivery(facts) &&
  facts.page.stockLeft !== 0 &&
  variantOptionsOf(facts.product).every(isColourOrDesign);

export const StockLeft = ({ page: { stockLeft } }: PageFacts) => <StockLine {...stockNote(stockLeft)} />;

/** Shown once, in place of a mark on each article, when all of them have fast delivery. */
export function SentFromStore() {
  const { t } = useTranslation();
  return (
    <View style={styles.line}>
      <Picture source={Images.expressTruck} resizeMode="contain" style={styles.sign} />
      <Text type="small" textType="medium" style={styles.text} testID="ffsProductId">
        {t('discovery:sendsToday')}
      </Text>
    </View>
  );
}

export const RegularSizes = ({ page: { otherSizes } }: PageFacts) => (
  <RegularSizesLink onPress={otherSizes.openRegularSizes} />
);

export const OtherSizeChoice = ({ choice, page: { history, stock } }: PageFacts) => (
  <OtherSizes choice={choice} stock={stock} onChoose={(sku) => history.exchangeProduct(sku)} />
);

export const Quantity = ({ page: { quantity, stockLeft, setQuantity } }: PageFacts) => (
  <QuantityStepper quantity={quantity} most={maxQuantity(stockLeft ?? 1)} onChange={setQuantity} />
);

/** Recipient of a gift card. */
export const Recipient = ({ page: { recipientForm } }: PageFacts) =>
  recipientForm && <GiftCardRecipientForm formProps={recipientForm} />;

const styles = createStyles(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  sign: { width: 20, height: 20 },
  text: { flex: 1 },
}));
