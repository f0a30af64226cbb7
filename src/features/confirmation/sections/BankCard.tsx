import { CbccNudgeComponent } from '@/features/loyalty/components/CbccNudgeComponent';

/** The bank's card, which would have earned more points. */
export const BankCard = () => <CbccNudgeComponent isFrom="order_confirmation" />;
