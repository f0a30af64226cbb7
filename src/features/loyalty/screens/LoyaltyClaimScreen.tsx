import { LoyaltyClaimView } from '../components/LoyaltyClaimView';
import { LoyaltyPage } from '../components/LoyaltyPage';
import { useLinkFlow } from '../hooks/useLinkFlow';

export function LoyaltyClaimScreen() {
  const flow = useLinkFlow();
  return (
    <LoyaltyPage isBusy={flow.isBusy}>
      <LoyaltyClaimView flow={flow} />
    </LoyaltyPage>
  );
}
