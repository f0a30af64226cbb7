import { View } from 'react-native';
import { Button, type ButtonProps } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { MAX_SCALE_IN_FRAME, roomFor } from '@/components/text/textLook';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';

interface Props extends ButtonProps {
  amount: number;
  /** Name of the amount. */
  label: string;
  /** A note on charges that may still be added. */
  note?: string;
  /** A new amount is being loaded. */
  isChanging: boolean;
  /** Hides the note about VAT, for goods without it. */
  isWithoutVat?: boolean;
  testID: string;
  testIdAmount: string;
}

/** A bar at the bottom of a page with the amount to pay and a button. */
export function AmountBar({
  amount,
  label,
  note,
  isChanging,
  isWithoutVat = false,
  testIdAmount,
  testID,
  containerStyle,
  ...button
}: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.bar} testID={testID}>
      <View style={styles.amount}>
        <Text type="small" testID="txtCheckoutTotal">
          {label}
          {!isWithoutVat && ConfigHelper.isVatTerritoryEnabled() && (
            <Text type="smaller" isQuiet testID="lblIncludingVAT">
              {` ${t('checkOut:includingVAT')}`}
            </Text>
          )}
        </Text>
        <Text
          type="large"
          textType="bold"
          maxFontSizeMultiplier={MAX_SCALE_IN_FRAME}
          style={isChanging && styles.changing}
          testID={testIdAmount}
        >
          {priceText(amount)}
        </Text>
        {note && (
          <Text type="smaller" isQuiet>
            {note}
          </Text>
        )}
      </View>
      <Button containerStyle={[styles.button, containerStyle]} {...button} />
    </View>
  );
}

const styles = createStyles(({ colors, layout, viewport }) => ({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 16,
    rowGap: 8,
    paddingVertical: 10,
    paddingHorizontal: layout.screenPadding,
    borderTopWidth: 1,
    borderColor: colors.lightGray,
    backgroundColor: colors.white,
  },
  // Leaves room for the button, unless large letters or a narrow phone give that a line of its own.
  amount: {
    maxWidth: 0.45 * (viewport.width - 2 * layout.screenPadding) < 16 + roomFor(120) ? '100%' : '55%',
  },
  changing: { opacity: 0.4 },
  // Wraps to its own line when its title would need three lines.
  button: { flex: 1, minWidth: roomFor(120) },
}));
