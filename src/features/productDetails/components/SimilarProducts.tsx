import { useState } from 'react';
import { View } from 'react-native';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { useTileOf } from '@/features/recommendations/components/useTileOf';
import { useTranslation } from '@/i18n/useTranslation';
import { tileFacts } from '@/models/tileFacts';
import { createStyles } from '@/theme/createStyles';
import { useRailOfProduct } from '../hooks/useRailOfProduct';
import { ProductRow, type RowProduct } from './ProductRow';
import { ViewSimilarButton } from './ViewSimilarButton';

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
  const rail = useRailOfProduct(RailSelector.viewSimilarRecommendations, code);
  const [isOpen, setOpen] = useState(false);
  if (!rail) return null;
  return (
    <>
      <View style={styles.button}>
        <ViewSimilarButton onPress={() => setOpen(true)} />
      </View>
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

const styles = createStyles(({ layout }) => ({
  button: { position: 'absolute', bottom: 16, start: layout.screenPadding },
  content: { paddingHorizontal: layout.screenPadding, paddingVertical: 12 },
}));
