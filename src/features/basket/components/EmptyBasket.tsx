/*
 * Fills the screen with a centred picture, a message and a button when there is nothing in the
 * basket. Where the button leads is left to the caller, through onShopPress.
 */
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { themePicture } from '@/theme/images/themeImages';
import { theme } from '@/theme/theme';

export function EmptyBasket({ onShopPress }: { onShopPress: () => void }) {
  const { t } = useTranslation();
  // The picture may be missing for a theme; the message and button are then centred without a gap
  // in its place.
  const picture = themePicture('emptyBasket');
  return (
    <View style={styles.middle}>
      {picture && (
        <Picture source={picture} resizeMode="contain" style={styles.picture} testID="imgEmptyBasketIcon" />
      )}
      <Text type="medium" style={styles.text} testID="txtEmptyBasket">
        {t('checkOut:emptyBasket')}
      </Text>
      <Button
        title={t('checkOut:startShopping')}
        onPress={onShopPress}
        containerStyle={{ width: theme.viewport.width * 0.89 }}
        testIdButton="btnStartShoppingButton"
        testIdTitle="ttlStartShopping"
      />
    </View>
  );
}

/**
 * The flex of the middle style centres the content only if the parent gives it height to fill. The
 * button is sized apart from these styles, at 89% of the viewport: 356 on a width of 400.
 */
const styles = createStyles(({ colors }) => ({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, backgroundColor: colors.white },
  picture: { width: 128, height: 128 },
  text: { textAlign: 'center', color: colors.mediumGray, paddingHorizontal: 32 },
}));
