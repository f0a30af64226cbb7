import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';

/** True if the list shows the parts of each order, with their tracking and rating. */
export const useTrackingCardsEnabled = (): boolean =>
  useSelector(ExperimentSelector.getMyAccountPageExperience) === true &&
  ConfigHelper.isNewOrderHistoryEnabledOnline();
