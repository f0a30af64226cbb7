import { View } from 'react-native';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import type { PageFacts } from '../pageFacts';

/** The seller, where it isn't the shop. The name leads to the seller's other products. */
export function SellerLine({ product: { vendorType, vendorName = '' }, page }: PageFacts) {
  const { t } = useTranslation();
  const lead = vendorType === 'DROPSHIP' ? 'common:soldFullFilledBy' : 'common:soldBy';
  return (
    <View style={styles.line}>
      <Text type="small">{t(lead)}</Text>
      <LinkText
        type="small"
        numberOfLines={1}
        onPress={page.openVendor}
        style={styles.link}
        testID="btnVendor"
      >
        {vendorName}
      </LinkText>
    </View>
  );
}

const styles = createStyles(() => ({
  line: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  link: { textDecorationLine: 'underline' },
}));
