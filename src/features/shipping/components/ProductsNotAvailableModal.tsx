import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Image } from '@/components/image/Image';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import type { CartLine } from '@/features/cart/models/CartLine';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';
import type { UnserviceableSheet } from '../hooks/useUnserviceableSheet';

interface Props {
  sheet: UnserviceableSheet;
  /** Texts for places other than an area. */
  title?: string;
  description?: string;
  changeButtonText?: string;
  onCloseModal?: () => void;
  onChangeAreaPress?: () => void;
}

/** Articles that can't go to the chosen place. The shopper picks another place, or goes on without them. */
export function ProductsNotAvailableModal({
  sheet,
  title,
  description,
  changeButtonText,
  onCloseModal = sheet.close,
  onChangeAreaPress = sheet.close,
}: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={sheet.isOpen}
      onCloseModal={onCloseModal}
      testID="productsNotAvailable"
      content={
        <>
          <View style={styles.heading}>
            <Text role="heading" type="medium" textType="bold">
              {title ?? t('checkOut:theseProductsNotAvailableInYourArea')}
            </Text>
            <Text isQuiet>{description ?? t('checkOut:pleaseChangeAreaOrRemoveItemsToContinue')}</Text>
          </View>
          <ScrollView contentContainerStyle={styles.items}>
            {sheet.items.map((entry) => (
              <Item key={`${entry.entryNumber}/${entry.productCode}`} entry={entry} />
            ))}
          </ScrollView>
          <View style={styles.buttons}>
            <Button
              type="ghost"
              title={changeButtonText ?? t('checkOut:changeArea')}
              disabled={sheet.isRemoving}
              onPress={onChangeAreaPress}
              containerStyle={styles.button}
              testIdButton="btnChangeArea"
            />
            <Button
              title={t('checkOut:removeItems')}
              isBusy={sheet.isRemoving}
              onPress={sheet.remove}
              containerStyle={styles.button}
              testIdButton="btnRemoveItems"
            />
          </View>
        </>
      }
    />
  );
}

function Item({ entry }: { entry: CartLine }) {
  const { thumbnailImage, productName, chosenVariant, price } = entry;
  const { color, size } = chosenVariant;
  return (
    <View style={styles.item}>
      <Image uri={thumbnailImage} width={64} height={84} resizeMode="cover" style={styles.picture} />
      <View style={styles.words}>
        <Text numberOfLines={2}>{productName}</Text>
        {(color || size) && (
          <Text type="small" isQuiet>
            {wordList([size, color])}
          </Text>
        )}
        <Text textType="bold">{priceText(price.price)}</Text>
      </View>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  heading: { gap: 4, paddingHorizontal: layout.screenPadding, paddingTop: 8 },
  items: { gap: 16, padding: layout.screenPadding },
  item: { flexDirection: 'row', gap: 12 },
  picture: { borderRadius: 8, overflow: 'hidden', backgroundColor: colors.snow },
  words: { flex: 1, gap: 4 },
  buttons: { flexDirection: 'row', gap: 12, paddingHorizontal: layout.screenPadding, paddingTop: 8 },
  button: { flex: 1 },
}));
