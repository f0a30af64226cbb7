import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { dispatch } from '@/store/dispatch';

/** After an add, product lists open without advertisements. */
export const hideListingAds = () => dispatch(ExperimentActions.setExperiences({ hasListingAds: false }));
