import { useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { subjectOf } from '@/features/experiments/state/subjectOf';
import { useTranslation } from '@/i18n/useTranslation';
import type { ProductDetail } from '@/models/ProductDetail';
import { createStyles } from '@/theme/createStyles';
import { ProductRow, type RowProduct } from '../components/ProductRow';
import { ViewSimilarButton } from '../components/ViewSimilarButton';

interface Props {
  product: ProductDetail;
  onProductPress: (product: RowProduct) => void;
}

/** Over the pictures: the way to products like this one, once the engine has named some. */
export function SimilarProducts({ product, onProductPress }: Props) {
  const { t } = useTranslation();
  const rail = useSelector(RecommendationSelector.viewSimilarRecommendations);
  const subject = useSelector(RecommendationSelector.productOfRails);
  const [isOpen, setOpen] = useState(false);
  if (!rail?.products.length || subject !== subjectOf(product)) return null;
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
            <ProductRow
              title={rail.title || t('discovery:viewSimilar')}
              products={rail.products.map((other) => ({
                code: other.code,
                name: other.name,
                picture: other.imageUrl,
                price: other.priceValue,
                wasPrice: other.basePrice?.value ?? 0,
              }))}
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
