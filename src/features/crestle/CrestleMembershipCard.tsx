import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { WithBoxShadow } from '@/components/wrappers/WithBoxShadow';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { DateFormats } from '@/utils/DateFormats';
import { DateUtil } from '@/utils/DateUtil';

/** The paid membership, and until when it runs. */
export function CrestleMembershipCard({ endDate }: { endDate: string }) {
  const { t } = useTranslation();
  return (
    <WithBoxShadow containerStyle={styles.place} innerViewStyle={styles.card}>
      <View style={styles.words} testID="crestleCard">
        <Picture source={Images.crestleLogo} resizeMode="contain" style={styles.logo} />
        <Text type="large" textType="bold" testID="txtTitle">
          {t('myAccount:crestleMembershipTimeDuration')}
        </Text>
        <Text type="large" textType="bold" testID="txtTitleB">
          {t('myAccount:crestleMembershipStandardTimeDuration')}
        </Text>
        <Text type="small" isQuiet testID="txtSubText">
          {`${t('checkOut:expiresOn')} ${DateUtil.convertDate(endDate, DateFormats.DDMMYYYY).toUpperCase()}`}
        </Text>
      </View>
    </WithBoxShadow>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  place: { marginHorizontal: layout.screenPadding },
  card: { borderRadius: 12, backgroundColor: colors.white },
  words: { gap: 6, padding: 16 },
  logo: { width: 84, height: 28 },
}));
