/*
 * Renders one row of icon and text, whose look depends on two design switches. The Tillo design
 * swaps the font icon for a picture, and the token design changes the colour source; the two are
 * independent.
 */
import { View } from 'react-native';
import { useTilloDesign, useTokenDesign } from '@/components/base/useTokenDesign';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';

/** Says in the basket that a gift card can pay later. */
export function GiftCardHint() {
  const { t } = useTranslation();
  // Affects the icon alone, not the wording.
  const isTillo = useTilloDesign();
  // The hook is the condition itself, so it runs on every render whichever colour is chosen. The
  // text and the font icon share the result; the picture keeps its own colours.
  const color = useTokenDesign() ? designTokenUtils.getTextColor('subtle') : theme.colors.gray;
  return (
    <View style={styles.row}>
      {isTillo ? (
        <Picture source={Images.giftCardLogo} resizeMode="contain" style={styles.picture} />
      ) : (
        <FontIcon name="gift-cards" size={18} color={color} testID="icoGiftCard" />
      )}
      <Text type="small" style={[styles.text, { color }]} testID="txtGiftCard">
        {t('checkOut:giftCardRedeem')}
      </Text>
    </View>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  picture: { width: 14, height: 14 },
  text: { flex: 1 },
}));
