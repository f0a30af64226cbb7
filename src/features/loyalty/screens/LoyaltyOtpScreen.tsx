import { LinkStepPage } from '../components/LinkStepPage';
import { LoyaltyOTPView } from '../components/LoyaltyOTPView';

export const LoyaltyOtpScreen = () => <LinkStepPage Content={LoyaltyOTPView} />;
