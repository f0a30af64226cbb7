import { ConfigHelper } from '@/config/ConfigHelper';
import { UserActions } from '@/features/session/state/UserActions';
import { ObjectMapper } from '@/models/ObjectMapper';
import { StoreProviderService } from '@/store/StoreProviderService';
import { visitNow } from '@/store/visit';
import { CmsPageService } from './CmsPageService';

/** Loads the advantages of the next tier. The account pages show them. */
export async function loadTierBenefits(): Promise<void> {
  if (!ConfigHelper.shouldEnableOvantiTierChanges()) return;
  const isOver = visitNow();
  const benefits = ObjectMapper.serialize(await CmsPageService.getTierSegmentDetails());
  if (isOver()) return;
  StoreProviderService.getStore().dispatch(UserActions.updateFlags({ tierBenefitInfo: benefits }));
}
