import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { BasketSoFar } from '@/features/cart/components/BasketSoFar';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { priceText } from '@/utils/priceText';

export interface AddedProduct {
  code: string;
  name: string;
  picture: string;
  /** Colour and size. */
  choice?: string;
  price?: number;
}

interface Props {
  isVisible: boolean;
  products: readonly AddedProduct[];
  onClose: () => void;
  onViewBasketPress: () => void;
  /** What goes well with it. */
  children?: ReactNode;
}

/** Tells what is in the basket now, and asks where to go next. */
export function AddedSheet({ isVisible, products, onClose, onViewBasketPress, children }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={isVisible}
      onCloseModal={onClose}
      aria-label={t('discovery:addToBasketToastMsg')}
      testID="addedSheet"
      content={
        <View style={styles.content}>
          <View role="status" style={styles.heading}>
            <FontIcon name="tick" size={22} color={theme.colors.green} />
            <Text textType="bold" type="medium">
              {t('discovery:addToBasketToastMsg')}
            </Text>
          </View>
          {products.map(({ code, name, picture, choice, price }) => (
            <View key={code} style={styles.product}>
              <Picture source={picture} resizeMode="cover" style={styles.picture} />
              <View style={styles.texts}>
                <Text numberOfLines={2}>{name}</Text>
                {Boolean(choice) && (
                  <Text type="small" style={styles.choice}>
                    {choice}
                  </Text>
                )}
                {price !== undefined && (
                  <Text textType="bold" testID="txtAddedPrice">
                    {priceText(price)}
                  </Text>
                )}
              </View>
            </View>
          ))}
          <BasketSoFar />
          {children}
          <View style={styles.buttons}>
            <Button
              title={t('checkOut:viewBasket')}
              viewClassName="checkout:ctaButton"
              onPress={onViewBasketPress}
              testIdButton="btnCheckoutNow"
              testIdTitle="txtCheckoutNow"
            />
            <Button
              type="ghost"
              title={t('checkOut:continueShopping')}
              viewClassName="checkout:ctaGhost"
              textClassName="checkout:ctaText"
              onPress={onClose}
              testIdButton="btnContinueShopping"
              testIdTitle="txtContinueShoppingButton"
            />
          </View>
        </View>
      }
    />
  );
}

const styles = createStyles(({ colors, layout }) => ({
  content: { paddingHorizontal: layout.screenPadding, paddingVertical: 12, gap: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  product: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 56, height: 76, borderRadius: 4, backgroundColor: colors.whiteSmoke },
  texts: { flex: 1, gap: 2 },
  choice: { color: colors.gray },
  buttons: { gap: 10 },
}));
