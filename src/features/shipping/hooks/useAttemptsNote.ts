import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';

/** What it means to miss the furniture fleet; empty where the shop says nothing of it. */
export function useAttemptsNote(): string {
  const { t } = useTranslation();
  const isTold = useSelector(RecommendationSelector.isMultipleDeliveryAttemptsExp);
  const usual = t('checkOut:multileDeliveryForGDMS');
  const isDovrin = ConfigHelper.isConceptDovrin();
  if (!isHybris) return isDovrin && ConfigHelper.showGDMSRescheduleFeeMsg() ? usual : '';
  if (!isTold || !ConfigHelper.isMultipleDelievryAttemptsGDMS()) return '';
  return (isDovrin && ConfigHelper.getDVShippingMDAMessage('shippingScreen')) || usual;
}
