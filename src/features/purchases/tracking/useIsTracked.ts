import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';

/** The list shows the parts of each order, with their way and rating. */
export const useIsTracked = (): boolean =>
  useSelector(ExperimentSelector.getMyAccountPageExperience) === true &&
  ConfigHelper.isNewOrderHistoryEnabledOnline();
