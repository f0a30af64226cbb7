import { View } from 'react-native';
import { Button, type ButtonProps } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { inFrame, roomFor } from '@/components/text/textDesign';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { MonetateMetadata } from '@/models/MonetateMetadata';
import { readModel } from '@/models/model';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';

interface Props extends ButtonProps {
  amount: number;
  /** A note on charges that may still be added. */
  note?: string;
  /** A new amount is being loaded. */
  isChanging: boolean;
  /** Hides the note about VAT, for goods without it. */
  isWithoutVat?: boolean;
  /** Text and colours that editors try out on the button. */
  design?: object | null;
  testID: string;
  testIdAmount: string;
}

/** A bar at the bottom of a page with the amount to pay and a button. */
export function AmountBar({
  amount,
  note,
  isChanging,
  isWithoutVat = false,
  testIdAmount,
  testID,
  title,
  design: settings,
  ...button
}: Props) {
  const { t } = useTranslation();
  const design = settings && readModel(MonetateMetadata, settings);
  return (
    <View style={styles.bar} testID={testID}>
      <View style={styles.amount}>
        <Text type="small" testID="txtCheckoutTotal">
          {t('checkOut:total')}
          {!isWithoutVat && ConfigHelper.isVatTerritoryEnabled() && (
            <Text type="smaller" isQuiet testID="lblIncludingVAT">
              {` ${t('checkOut:includingVAT')}`}
            </Text>
          )}
        </Text>
        <Text
          type="large"
          textType="bold"
          {...inFrame}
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
      <Button
        title={design?.getDisplayText || title}
        containerStyle={[
          styles.button,
          Boolean(design?.backgroundColor) && { backgroundColor: design!.backgroundColor },
        ]}
        titleStyle={design && { ...(design.color && { color: design.color }), fontSize: design.font || 16 }}
        {...button}
      />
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
