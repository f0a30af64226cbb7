import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTokenDesign } from '@/components/base/useTokenDesign';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BasketSoFar } from '@/features/cart/components/BasketSoFar';
import { useTranslation } from '@/i18n/useTranslation';
import { wordList } from '@/i18n/wordList';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { type ImageName, Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { priceText } from '@/utils/priceText';

/** The sign beside "added". Each Broadleaf shop has its own. */
function addedTick(isRevampedDesign: boolean): ImageName | undefined {
  if (isHybris) return undefined;
  if (ConfigHelper.isConceptZento()) return isRevampedDesign ? 'checkmarkCircle' : 'zento_prebasket_tick';
  if (ConfigHelper.isConceptPellan()) return 'pw_prebasket_tick';
  if (ConfigHelper.isConceptDovrin()) return 'dv_prebasket_tick';
  return isRevampedDesign ? 'tickImg' : 'legacy_prebasket_tick';
}

export interface AddedProduct {
  code: string;
  name: string;
  picture: string;
  /** Colour and size. */
  choice?: string;
  /** Shown if it is more than one. */
  quantity?: number;
  /** Of one piece. */
  price?: number;
}

export interface AddedSheetProps {
  isVisible: boolean;
  products: readonly AddedProduct[];
  /** Another advantage, such as earned points. */
  note?: string;
  close: () => void;
  onViewBasketPress?: () => void;
  /** Leaves the page to continue shopping. */
  leave?: () => void;
  /** Recommendations for the product. */
  offer?: ReactNode;
}

/** Confirms an add, and offers the next steps. */
export function AddedSheet({
  isVisible,
  products,
  note,
  close,
  onViewBasketPress,
  viewBasket,
  leave,
  offer,
}: AddedSheetProps & { viewBasket: () => void }) {
  const { t } = useTranslation();
  const tick = addedTick(useTokenDesign());
  return (
    <BottomSheetModal
      isModalVisible={isVisible}
      onCloseModal={close}
      aria-label={t('discovery:addToBasketToastMsg')}
      testID="addedSheet"
      content={
        <View style={styles.content}>
          <View role="status" style={styles.heading}>
            {tick ? (
              <Picture source={Images[tick]} resizeMode="contain" style={styles.tick} />
            ) : (
              <FontIcon name="tick" size={22} color={theme.colors.green} />
            )}
            <Text textType="bold" type="medium">
              {t('discovery:addToBasketToastMsg')}
            </Text>
          </View>
          <ScrollView style={styles.middle} contentContainerStyle={styles.words}>
            {products.map(({ code, name, picture, choice = '', quantity = 1, price }) => (
              <View key={code} style={styles.product}>
                <Picture source={picture} resizeMode="contain" style={styles.picture} />
                <View style={styles.texts}>
                  <Text numberOfLines={2}>{name}</Text>
                  {(choice !== '' || quantity > 1) && (
                    <Text type="small" isQuiet>
                      {wordList([choice, quantity > 1 && `× ${quantity}`])}
                    </Text>
                  )}
                  {price !== undefined && (
                    <Text textType="bold" testID="txtAddedPrice">
                      {priceText(price * quantity)}
                    </Text>
                  )}
                </View>
              </View>
            ))}
            {Boolean(note) && (
              <Text textType="bold" style={styles.note} testID="txtOfferTaken">
                {note}
              </Text>
            )}
            <BasketSoFar />
            {offer}
          </ScrollView>
          <View style={styles.buttons}>
            <Button
              title={t('checkOut:viewBasket')}
              onPress={() => {
                close();
                onViewBasketPress?.();
                viewBasket();
              }}
              testIdButton="btnCheckoutNow"
              testIdTitle="txtCheckoutNow"
            />
            <Button
              type="ghost"
              title={t('checkOut:continueShopping')}
              onPress={() => {
                close();
                leave?.();
              }}
              testIdButton="btnStartShopping"
              testIdTitle="txtStartShoppingButton"
            />
          </View>
        </View>
      }
    />
  );
}

const styles = createStyles(({ colors, layout }) => ({
  content: { flexShrink: 1, paddingHorizontal: layout.screenPadding, paddingVertical: 12, gap: 16 },
  // The middle shrinks on low screens, so that the buttons stay in reach. Rails may use the sheet's full width.
  middle: { flexGrow: 0, flexShrink: 1, marginHorizontal: -layout.screenPadding },
  words: { gap: 16, paddingHorizontal: layout.screenPadding },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  tick: { width: 28, height: 28 },
  product: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 56, height: 76, borderRadius: 4, backgroundColor: colors.whiteSmoke },
  texts: { flex: 1, gap: 2 },
  note: { color: colors.green },
  buttons: { gap: 10 },
}));
