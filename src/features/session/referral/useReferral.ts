import { useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { shareLink } from '@/components/notice/shareLink';
import { CustomerCareRepository } from '@/features/account/services/CustomerCareRepository';
import { useTranslation } from '@/i18n/useTranslation';
import { messageOf } from '@/store/request';
import { usePageData } from '@/store/usePageData';
import { flagOf } from '@/utils/flagOf';
import { priceText } from '@/utils/priceText';
import { UserRepository } from '../services/UserRepository';
import { isSignedIn } from '../state/isSignedIn';
import { tokenFields } from '../state/userFields';

interface Reward {
  formattedValue?: string;
  value?: number;
}

/** A friend's order with the shopper's reward. */
export interface Referral {
  orderDate: string;
  concept?: string;
  /** A dotted name that ends in the state. */
  incentiveStatus?: string;
  incentiveAmount?: Reward;
}

interface ReferralRecord {
  pagination?: { currentPage: number; totalPages: number };
  referralLink?: string;
  totalIncentiveAmount?: Reward;
  referralTransactions?: { referralTransactionsDetail?: Referral[] };
}

/** The back end's price text is always English. */
export const rewardText = ({ value, formattedValue = '' }: Reward = {}): string =>
  value === undefined ? formattedValue : priceText(value);

const loadReferralPage = async (page: number): Promise<ReferralRecord> =>
  UserRepository.getUserReferrals({
    params: await tokenFields({ pageId: String(page) }),
  });

/** Guests have no invitations. */
async function loadReferral() {
  const offer = await CustomerCareRepository.getReferralDiscount();
  const isOffered = flagOf(offer.referralEnabled) === true;
  return { offer, isOffered, record: isOffered && isSignedIn() ? await loadReferralPage(0) : undefined };
}

/** The discount for friends, the results so far, and the button to invite. */
export function useReferral() {
  const { t } = useTranslation();
  const { data, progress } = usePageData(loadReferral);
  /** Further pages of the results, by number. */
  const [furtherRecords, setFurtherRecords] = useState<Record<number, ReferralRecord>>({});
  const { offer, record, isOffered = false } = data ?? {};
  const discount = offer && (offer.discount || '10%');
  const url = record?.referralLink;
  const title = offer?.socialMediaMessage || t('myAccount:referralMessage', { discount });
  const records = record ? [record, ...Object.values(furtherRecords)] : [];
  const showMore = () => {
    const page = records.length;
    loadReferralPage(page).then(
      (record) => setFurtherRecords((loadedRecords) => ({ ...loadedRecords, [page]: record })),
      (failure) => AlertHelper.error({ message: messageOf(failure) }),
    );
  };
  return {
    isOffered,
    discount,
    url,
    /** Missing while there is no link to share. */
    share: url ? () => shareLink({ title, url }) : undefined,
    /** Missing once all friends are shown. */
    showMore: records.length < (record?.pagination?.totalPages ?? 0) ? showMore : undefined,
    referrals: records.flatMap(
      ({ referralTransactions }) => referralTransactions?.referralTransactionsDetail ?? [],
    ),
    total: rewardText(record?.totalIncentiveAmount),
    /** For the page's `StateAwareComponent`. */
    progress,
  };
}
