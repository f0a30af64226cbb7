import { useEffect } from 'react';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { Step } from '../launch/steps';

/** Tells how far shoppers come in the first launch. */
export function useStepView(step: Step): void {
  useEffect(() => {
    AnalyticsServiceHelper.trackScreenName({ ga: `Onboarding: ${step}`, cs: 'OnBoardingScreen' });
  }, [step]);
}
