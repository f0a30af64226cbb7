import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';

/** The note on missing the furniture fleet; empty where the shop has none. */
export function useAttemptsNote(): string {
  const { t } = useTranslation();
  const isTold = useSelector(RecommendationSelector.isMultipleDeliveryAttemptsExp);
  const usual = t('checkOut:multileDeliveryForGDMS');
  const isDovrin = ConfigHelper.isConceptDovrin();
  if (!isHybris) return isDovrin && ConfigHelper.showGDMSRescheduleFeeMsg() ? usual : '';
  if (!isTold || !ConfigHelper.isMultipleDelievryAttemptsGDMS()) return '';
  return (isDovrin && ConfigHelper.getDVShippingMDAMessage('shippingScreen')) || usual;
}
