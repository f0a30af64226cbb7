import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';

/** The note on missing the delivery of large items; empty where the shop has none. */
export function attemptsNote(state: RootState, page: 'shippingScreen' | 'orderConfirmation'): string {
  const usual = I18nService.t('checkOut:multileDeliveryForGDMS');
  const isDovrin = ConfigHelper.isConceptDovrin();
  if (!isHybris) return isDovrin && ConfigHelper.showGDMSRescheduleFeeMsg() ? usual : '';
  const isExperimentOn = ExperimentSelector.isMultipleDeliveryAttemptsExp(state);
  if (!isExperimentOn || !ConfigHelper.isMultipleDeliveryAttemptsGDMS()) return '';
  return (isDovrin && ConfigHelper.getDVShippingMDAMessage(page)) || usual;
}
