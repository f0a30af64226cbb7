import { LinkStepPage } from '../components/LinkStepPage';
import { LoyaltyClaimView } from '../components/LoyaltyClaimView';
import { useLinkFlow } from '../hooks/useLinkFlow';

export function LoyaltyClaimScreen() {
  const flow = useLinkFlow();
  return (
    <LinkStepPage flow={flow}>
      <LoyaltyClaimView flow={flow} />
    </LinkStepPage>
  );
}
