import { LinkStepPage } from '../components/LinkStepPage';
import { LoyaltyClaimView } from '../components/LoyaltyClaimView';

export const LoyaltyClaimScreen = () => <LinkStepPage Content={LoyaltyClaimView} />;
