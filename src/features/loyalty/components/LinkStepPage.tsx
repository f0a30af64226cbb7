import { type ReactNode, useEffect } from 'react';
import type { LinkFlow } from '../hooks/useLinkFlow';
import { linkReports } from '../services/linkReports';
import { LoyaltyPage } from './LoyaltyPage';

/** A step on the way to a membership, on a page of its own. */
export function LinkStepPage({ flow, children }: { flow: LinkFlow; children: ReactNode }) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the next step has its own page, which reports itself.
  useEffect(() => linkReports.viewed(flow.record, flow.isSignedIn), []);
  return <LoyaltyPage isBusy={flow.isBusy}>{children}</LoyaltyPage>;
}
