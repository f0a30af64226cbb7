import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { WithBoxShadow } from '@/components/wrappers/WithBoxShadow';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** The paid membership, and until when it runs. */
export function CrestleMembershipCard({ subTextArray = [] }: { subTextArray?: readonly string[] }) {
  const { t } = useTranslation();
  return (
    <WithBoxShadow
      innerViewStyle={styles.card}
      outerShadowTestId="viwOuterShadow"
      innerShadowTestId="viwInnerShadow"
    >
      <View style={styles.words} testID="crestleCard">
        <Picture source={Images.crestleLogo} resizeMode="contain" style={styles.logo} />
        <Text type="large" textType="bold" testID="txtTitle">
          {t('myAccount:crestleMembershipTimeDuration')}
        </Text>
        <Text type="large" textType="bold" testID="txtTitleB">
          {t('myAccount:crestleMembershipStandardTimeDuration')}
        </Text>
        {subTextArray.map((text, at) => (
          <Text key={text + at} type="small" isQuiet testID="txtSubText">
            {`${t('checkOut:expiresOn')} ${text}`}
          </Text>
        ))}
      </View>
    </WithBoxShadow>
  );
}

const styles = createStyles(({ colors }) => ({
  card: { borderRadius: 12, backgroundColor: colors.white },
  words: { gap: 6, padding: 16 },
  logo: { width: 84, height: 28 },
}));
