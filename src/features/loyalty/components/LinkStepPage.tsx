import { type ReactNode, useEffect } from 'react';
import type { LinkFlow } from '../hooks/useLinkFlow';
import { linkReports } from '../services/linkReports';
import { LoyaltyPage } from './LoyaltyPage';

/** A page with one step of linking or creating a membership. */
export function LinkStepPage({ flow, children }: { flow: LinkFlow; children: ReactNode }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next step has its own page, which reports itself.
  useEffect(() => linkReports.reportView(flow.record, flow.isSignedIn), []);
  return <LoyaltyPage isBusy={flow.isBusy}>{children}</LoyaltyPage>;
}
