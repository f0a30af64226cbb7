import { LinkStepPage } from '../components/LinkStepPage';
import { LoyaltyOTPView } from '../components/LoyaltyOTPView';
import { useLinkFlow } from '../hooks/useLinkFlow';

export function LoyaltyOtpScreen() {
  const flow = useLinkFlow();
  return (
    <LinkStepPage flow={flow}>
      <LoyaltyOTPView flow={flow} />
    </LinkStepPage>
  );
}
