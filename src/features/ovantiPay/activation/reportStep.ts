import { report } from '@/features/analytics/services/report';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';
import type { ActivationOrigin } from './activationSteps';

const LABELS: Record<ActivationOrigin, string> = {
  wallet: GALabel.myAccount,
  basket: GALabel.basket,
  refund: GALabel.refund,
};

/** Analytics events of the activation. They contain no number or code. */
export const reportStep = (origin: ActivationOrigin, eventAction: string) =>
  report(GAEvents.ovantiPay, eventAction, LABELS[origin]);
