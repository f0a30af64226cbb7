import { CbccNudgeComponent } from '@/features/loyalty/components/CbccNudgeComponent';

/** The card that would have brought more points. */
export const BankCard = () => <CbccNudgeComponent isFrom="order_confirmation" />;
