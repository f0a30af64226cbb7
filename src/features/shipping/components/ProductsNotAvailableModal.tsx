import { ScrollView, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Image } from '@/components/image/Image';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import type { Entries } from '@/features/cart/models/Entries';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  data: readonly Entries[];
  isVisible: boolean;
  title: string;
  description: string;
  changeButtonText: string;
  /** They are being taken out. */
  loading: boolean;
  onCloseModal: () => void;
  onDeleteProduct: () => void;
  onChangeAreaPress: () => void;
}

/** What does not reach the chosen place. The order goes on without it, or to another place. */
export function ProductsNotAvailableModal({
  data,
  isVisible,
  title,
  description,
  changeButtonText,
  loading,
  onCloseModal,
  onDeleteProduct,
  onChangeAreaPress,
}: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={isVisible}
      onCloseModal={onCloseModal}
      aria-label={title}
      testID="productsNotAvailable"
      content={
        <View style={styles.content}>
          <Text role="heading" type="medium" textType="bold">
            {title}
          </Text>
          <Text style={styles.quiet}>{description}</Text>
          <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
            {data.map(({ entryNumber, productName, thumbnailImage, quantity }) => (
              <View key={entryNumber} style={styles.row}>
                <Image uri={thumbnailImage} width={48} height={62} resizeMode="cover" />
                <Text numberOfLines={2} style={styles.name}>
                  {productName}
                </Text>
                <Text style={styles.quiet}>{`×${quantity}`}</Text>
              </View>
            ))}
          </ScrollView>
          <Button
            title={t('checkOut:removeAndContinue')}
            viewClassName="checkout:ctaButton"
            isBusy={loading}
            onPress={onDeleteProduct}
            testIdButton="btnRemoveUnavailable"
          />
          <Button
            type="ghost"
            viewClassName="checkout:ctaGhost"
            textClassName="checkout:ctaText"
            title={changeButtonText}
            disabled={loading}
            onPress={onChangeAreaPress}
            testIdButton="btnChangeArea"
          />
        </View>
      }
    />
  );
}

const styles = createStyles(({ colors, layout }) => ({
  content: { gap: 12, padding: layout.screenPadding },
  list: { maxHeight: 260 },
  rows: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  quiet: { color: colors.gray },
}));
