import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  widgetOrigin: 'checkoutSignIn' | 'signIn';
  /** What the basket earns. */
  ovantiPoints?: string;
  containerStyles?: StyleProp<ViewStyle>;
}

/** What the programme offers to whoever signs in or up: the basket's points, where there are any. */
export function AuthOvantiWidget({ widgetOrigin, ovantiPoints = '', containerStyles }: Props) {
  const { t } = useTranslation();
  const earns = widgetOrigin === 'checkoutSignIn' && Number(ovantiPoints) > 0;
  return (
    <View style={[styles.row, containerStyles]} testID="authOvantiWidget">
      <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.coin} />
      <View style={styles.fill}>
        <Text textType="bold">
          {t(earns ? 'checkOut:ovantiPointDontMissOutTitle' : 'myAccount:earnRewardPointsEveryTime')}
        </Text>
        <Text type="small" style={styles.quiet}>
          {earns
            ? t('checkOut:earnOvantiByCreateAcccount', { ovantiPoints })
            : t('myAccount:becomeOvantiDetail')}
        </Text>
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.screenBackgroundColor,
  },
  coin: { width: 36, height: 36 },
  fill: { flex: 1, gap: 2 },
  quiet: { color: colors.gray },
}));
