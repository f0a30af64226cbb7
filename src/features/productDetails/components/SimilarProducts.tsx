import { useState } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { MAX_SCALE_IN_FRAME } from '@/components/text/textLook';
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { useTileOf } from '@/features/recommendations/components/useTileOf';
import { useTranslation } from '@/i18n/useTranslation';
import { tileFacts } from '@/models/tileFacts';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { useRailOfProduct } from '../hooks/useRailOfProduct';
import { ProductRow, type RowProduct } from './ProductRow';

interface Props {
  /** Code of the page's product. */
  code: string;
  onProductPress: (product: RowProduct) => void;
}

/** Draws the tiles once the sheet opens. */
function Row({ rail, onPress }: { rail: ProductRecommendations; onPress: Props['onProductPress'] }) {
  const { t } = useTranslation();
  const tileOf = useTileOf();
  const products = rail.products.map(tileOf).map(tileFacts);
  return (
    <ProductRow title={rail.title || t('discovery:viewSimilar')} products={products} onPress={onPress} />
  );
}

/** The button to similar products over the pictures, once the engine has named some. */
export function SimilarProducts({ code, onProductPress }: Props) {
  const { t } = useTranslation();
  const rail = useRailOfProduct(RailSelector.viewSimilarRecommendations, code);
  const [isOpen, setOpen] = useState(false);
  if (!rail) return null;
  return (
    <>
      <Touchable
        activeOpacity={0.5}
        onPress={() => setOpen(true)}
        hitSlop={8}
        style={styles.button}
        testID="btnViewSimilar"
      >
        <Picture source={Images.viewSimilar} resizeMode="contain" style={styles.icon} />
        <Text type="increasedRegular" maxFontSizeMultiplier={MAX_SCALE_IN_FRAME}>
          {t('discovery:viewSimilar')}
        </Text>
      </Touchable>
      <BottomSheetModal
        isModalVisible={isOpen}
        onCloseModal={() => setOpen(false)}
        testID="similarProducts"
        content={
          <View style={styles.content}>
            <Row
              rail={rail}
              onPress={(pressed) => {
                setOpen(false);
                onProductPress(pressed);
              }}
            />
          </View>
        }
      />
    </>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  button: {
    position: 'absolute',
    bottom: 16,
    start: layout.screenPadding,
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 10,
    borderRadius: 14,
    backgroundColor: colors.white,
    shadowColor: colors.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.08,
    shadowRadius: 10,
    elevation: 4,
  },
  icon: { width: 16, height: 16 },
  content: { paddingHorizontal: layout.screenPadding, paddingVertical: 12 },
}));
