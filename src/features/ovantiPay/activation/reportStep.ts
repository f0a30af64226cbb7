import { report } from '@/features/analytics/services/report';
import type { ActivationOrigin } from './activationSteps';

const LABELS: Record<ActivationOrigin, string> = {
  wallet: 'my_account',
  basket: 'basket',
  refund: 'refund',
};

/** Analytics events of the activation. They contain no number or code. */
export const reportStep = (origin: ActivationOrigin, eventAction: string) =>
  report('ovanti_pay', eventAction, LABELS[origin]);
