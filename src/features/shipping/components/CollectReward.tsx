import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** The reward for collecting the order in a store. */
export function CollectReward() {
  const { t } = useTranslation();
  if (!ConfigHelper.getCncVoucherConfig().cncVoucherDisplayAtCheckout) return null;
  return (
    <Card testID="collectOffer">
      <View style={styles.row}>
        <Picture source={Images.cncDiscountImage} resizeMode="contain" style={styles.sign} />
        <View style={styles.words}>
          <Text type="small">{t('common:cncGenericMsg')}</Text>
          <Text textType="bold">
            {t('common:cncGenericSubText', { discount: ConfigHelper.getCncDiscount() })}
          </Text>
        </View>
      </View>
    </Card>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sign: { width: 32, height: 32 },
  words: { flex: 1, gap: 2 },
}));
