import { ConfigHelper } from '@/config/ConfigHelper';
import { UserActions } from '@/features/session/state/UserActions';
import { writeModel } from '@/models/model';
import { dispatch } from '@/store/dispatch';
import { CmsPageService } from './CmsPageService';

/** Loads the advantages of all tiers. They are public, so they stay right when the shopper signs in meanwhile. */
export async function loadTierBenefits(): Promise<void> {
  if (!ConfigHelper.shouldEnableOvantiTierChanges()) return;
  const benefits = writeModel(await CmsPageService.getTierSegmentDetails());
  dispatch(UserActions.updateFlags({ tierBenefitInfo: benefits }));
}
