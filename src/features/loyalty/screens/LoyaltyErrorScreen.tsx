import { LinkStepPage } from '../components/LinkStepPage';
import { LoyaltyErrorView } from '../components/LoyaltyErrorView';

export const LoyaltyErrorScreen = () => <LinkStepPage Content={LoyaltyErrorView} />;
