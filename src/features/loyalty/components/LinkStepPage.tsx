import { type ReactNode, useEffect } from 'react';
import { type LinkFlow, useLinkFlow } from '../hooks/useLinkFlow';
import { linkReports } from '../services/linkReports';
import { LoyaltyPage } from './LoyaltyPage';

interface Props {
  Content: (props: { flow: LinkFlow }) => ReactNode;
}

/** A page with one step of linking or creating a membership. */
export function LinkStepPage({ Content }: Props) {
  const flow = useLinkFlow();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next step has its own page, which reports itself.
  useEffect(() => linkReports.reportView(flow.record, flow.isSignedIn), []);
  return (
    <LoyaltyPage isBusy={flow.isBusy}>
      <Content flow={flow} />
    </LoyaltyPage>
  );
}
