import { useParams } from '@/navigation/useAppNavigation';
import { LinkStepPage } from '../components/LinkStepPage';
import { LoyaltyErrorView } from '../components/LoyaltyErrorView';
import { useLinkFlow } from '../hooks/useLinkFlow';

export function LoyaltyErrorScreen() {
  const { error } = useParams<{ error: string }>();
  const flow = useLinkFlow();
  return (
    <LinkStepPage flow={flow}>
      <LoyaltyErrorView flow={flow} error={error} />
    </LinkStepPage>
  );
}
