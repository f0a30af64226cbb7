import { useParams } from '@/navigation/useAppNavigation';
import { LoyaltyErrorView } from '../components/LoyaltyErrorView';
import { LoyaltyPage } from '../components/LoyaltyPage';
import { useLinkFlow } from '../hooks/useLinkFlow';

export function LoyaltyErrorScreen() {
  const { error } = useParams<{ error: string }>();
  const flow = useLinkFlow();
  return (
    <LoyaltyPage isBusy={flow.isBusy}>
      <LoyaltyErrorView flow={flow} error={error} />
    </LoyaltyPage>
  );
}
