import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ReferralActions } from '@/features/account/state/ReferralActions';
import { ReferralSelector } from '@/features/account/state/ReferralSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { Share } from '@/platform/Share';
import { UserActions } from '../state/UserActions';
import { UserSelector } from '../state/UserSelector';

/** An order of a friend, and what the shopper gets for it. */
export interface Referral {
  orderDate: string;
  concept: string;
  /** A dotted name that ends in the state. */
  incentiveStatus?: string;
  incentiveAmount?: string | { formattedValue?: string };
}

interface ReferralRecord {
  referralLink?: string;
  totalIncentiveAmount?: string;
  referralTransactions?: { referralTransactionsDetail?: Referral[] };
}

/** What friends get who come by the shopper's link, what that has brought, and the way to invite them. */
export function useReferral() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const offer = useSelector(ReferralSelector.getReferralDiscount);
  const isLoading = useSelector(ReferralSelector.getReferralDiscountLoading);
  const error = useSelector(ReferralSelector.getReferralDiscountError);
  const record = useSelector(UserSelector.getUserReferrals) as ReferralRecord | null;
  const isOffered = offer?.referralEnabled ?? false;
  const load = useCallback(() => {
    dispatch(ReferralActions.fetchReferralDiscount());
  }, [dispatch]);
  useEffect(load, [load]);
  useEffect(() => {
    if (isOffered) dispatch(UserActions.fetchUserReferral({ pageId: '0' }));
  }, [isOffered, dispatch]);

  const discount = offer?.getDiscountPercentage;
  const url = isOffered ? record?.referralLink : undefined;
  const share = async () => {
    if (!url) return;
    const title = offer?.socialMediaMessage || t('myAccount:referralMessage', { discount });
    if ((await Share.open({ title, url })) === 'copied') {
      AlertHelper.success({ message: t('myAccount:linkCopied') });
    }
  };
  return {
    isOffered,
    discount,
    /** Nothing while there is no link to share. */
    share: url ? share : undefined,
    referrals: record?.referralTransactions?.referralTransactionsDetail ?? [],
    total: record?.totalIncentiveAmount ?? '',
    error: offer ? '' : (error ?? ''),
    isLoading: isLoading && !offer,
    load,
  };
}
