import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';

/** The list shows the parts of each order, with their way and rating. */
export const useIsTracked = (): boolean =>
  useSelector(RecommendationSelector.getMyAccountPageExperience) === true &&
  ConfigHelper.isNewOrderHistoryEnabledOnline();
