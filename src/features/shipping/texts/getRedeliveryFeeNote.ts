import type { RootState } from '@/app/store/createStore';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';

/** The note on what happens if nobody is at home when large items are delivered; empty where the shop has none. */
export function getRedeliveryFeeNote(state: RootState, page: 'shippingScreen' | 'orderConfirmation'): string {
  const standardNote = I18nService.t('checkOut:multileDeliveryForGDMS');
  const isDovrin = ConfigHelper.isConceptDovrin();
  if (!isHybris) return isDovrin && ConfigHelper.showGDMSRescheduleFeeMsg() ? standardNote : '';
  const isExperimentOn = ExperimentSelector.isMultipleDeliveryAttemptsExp(state);
  if (!isExperimentOn || !ConfigHelper.isMultipleDeliveryAttemptsGDMS()) return '';
  return (isDovrin && ConfigHelper.getDVShippingMDAMessage(page)) || standardNote;
}
