import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';
import { pointsValues } from '@/utils/pointsValues';
import { PointsCard } from '../components/PointsCard';

/** Points for a basket in India, where another programme gives them. */
export function VarnelRewards({ points }: { points: number }) {
  const { t } = useTranslation();
  if (points <= 0) return null;
  return (
    <PointsCard picture={Images.varnelRewardsIcon} testID="varnelRewards">
      <Text textType="bold">{t('myAccount:yourOrderWillEarnYouOvantiPoints', pointsValues(points))}</Text>
      <Text type="small" isQuiet>
        {t('common:claimQVDPointsHelpMessage')}
      </Text>
    </PointsCard>
  );
}
