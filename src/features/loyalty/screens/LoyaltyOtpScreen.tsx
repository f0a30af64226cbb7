import { LoyaltyOTPView } from '../components/LoyaltyOTPView';
import { LoyaltyPage } from '../components/LoyaltyPage';
import { useLinkFlow } from '../hooks/useLinkFlow';

export function LoyaltyOtpScreen() {
  const flow = useLinkFlow();
  return (
    <LoyaltyPage isBusy={flow.isBusy}>
      <LoyaltyOTPView flow={flow} />
    </LoyaltyPage>
  );
}
