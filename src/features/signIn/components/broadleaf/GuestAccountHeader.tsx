import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { pointsValues } from '@/utils/pointsValues';

interface Props {
  /** Points that a member would get for the order. */
  points: number;
  canJoinOvanti: boolean;
}

/** Reasons for a guest to create an account with this order. */
export function GuestAccountHeader({ points, canJoinOvanti }: Props) {
  const { t } = useTranslation();
  if (ConfigHelper.isConceptVoltari() || !canJoinOvanti) {
    return (
      <View style={styles.header}>
        <Text role="heading" textType="bold">
          {t('myAccount:signUpNow')}
        </Text>
        <Text type="small">{t('myAccount:createAccountMsg')}</Text>
      </View>
    );
  }
  const { isRegionGCC } = LocaleService.current();
  const earnedText = `${t('checkOut:ovantiPointsText', pointsValues(points))} ${t('checkOut:hereHow')}`;
  const joinHeading = isRegionGCC
    ? ConfigHelper.getGlobalMessage('ovanticreatelink')
    : t('checkOut:createQVD');
  return (
    <View style={styles.header}>
      {points > 0 && (
        <Text type="small">{`${ConfigHelper.getGlobalMessage('ovantiearntext')} ${earnedText}`}</Text>
      )}
      <Step number={t('common:one')} heading={t('myAccount:signUpNow')} />
      <Text type="small">{t('myAccount:createAccountMsg')}</Text>
      <Step number={t('common:two')} heading={joinHeading} />
      <Text type="small">{t(isRegionGCC ? 'checkOut:ovantiAccountMsg' : 'checkOut:createQVDMsg')}</Text>
      {points > 0 && <Text type="small">{t('checkOut:claimPoints')}</Text>}
      <Text type="small">{t('checkOut:letStarted')}</Text>
    </View>
  );
}

const Step = ({ number, heading }: { number: string; heading: string }) => (
  <View style={styles.step}>
    <View style={styles.number}>
      <Text type="small" textType="bold">
        {number}
      </Text>
    </View>
    <Text role="heading" textType="bold">
      {heading}
    </Text>
  </View>
);

const styles = createStyles(({ colors }) => ({
  header: { gap: 8, marginBottom: 20 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
  number: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.paleGray,
  },
}));
