/*
 * Shows a bold heading with one quiet text below it for each address line, or nothing when there
 * are no lines.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/** Where the courier collects a return. Some returns name no address. */
export function PickUpAddress({ lines }: { lines: readonly string[] }) {
  const { t } = useTranslation();
  // Without this check the heading would stand above an empty block. It follows the hook, which
  // has to run on each render.
  if (lines.length === 0) return null;
  return (
    <View style={styles.address} testID="returnAddress">
      <Text type="small" textType="bold">
        {t('orderReturnRefund:pickUpAddress')}
      </Text>
      {lines.map((line) => (
        <Text key={line} type="small" isQuiet>
          {line}
        </Text>
      ))}
    </View>
  );
}

const styles = createStyles(() => ({ address: { gap: 2 } }));
