import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ReferralActions } from '@/features/account/state/ReferralActions';
import { ReferralSelector } from '@/features/account/state/ReferralSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { Share } from '@/platform/Share';
import { noticeOfFailure } from '@/store/noticeOfFailure';
import { priceText } from '@/utils/priceText';
import { UserActions } from '../state/UserActions';
import { UserSelector } from '../state/UserSelector';

type Earned = string | { formattedValue?: string; value?: number };

/** A friend's order with the shopper's reward. */
export interface Referral {
  orderDate: string;
  concept: string;
  /** A dotted name that ends in the state. */
  incentiveStatus?: string;
  incentiveAmount?: Earned;
}

interface ReferralRecord {
  pagination?: { currentPage: number; totalPages: number };
  referralLink?: string;
  totalIncentiveAmount?: Earned;
  referralTransactions?: { referralTransactionsDetail?: Referral[] };
}

/** Back ends send a text or a price. A price's own text is English. */
export function earnedText(earned: Earned = ''): string {
  if (typeof earned === 'string') return earned;
  return earned.value === undefined ? (earned.formattedValue ?? '') : priceText(earned.value);
}

/** The discount for friends, the results so far, and the button to invite. */
export function useReferral() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const offer = useSelector(ReferralSelector.getReferralDiscount);
  const isLoading = useSelector(ReferralSelector.getReferralDiscountLoading);
  const error = useSelector(ReferralSelector.getReferralDiscountError);
  const record = useSelector(UserSelector.getUserReferrals) as ReferralRecord | null;
  const isRecordLoading = useSelector(UserSelector.getUserReferralLoading);
  const recordError = useSelector(UserSelector.getUserReferralError);
  const isOffered = offer?.referralEnabled ?? false;
  /** Guests have no invitations. */
  const hasRecord = useSelector(UserSelector.isUserLoggedIn) && isOffered;
  const loadOffer = useCallback(() => {
    dispatch(ReferralActions.fetchReferralDiscount());
  }, [dispatch]);
  const loadRecord = useCallback(() => {
    if (hasRecord) dispatch(UserActions.fetchUserReferral({ pageId: '0' }));
  }, [hasRecord, dispatch]);
  useEffect(loadOffer, [loadOffer]);
  useEffect(loadRecord, [loadRecord]);

  const discount = offer?.getDiscountPercentage;
  const url = isOffered ? record?.referralLink : undefined;
  const share = async () => {
    if (!url) return;
    const title = offer?.socialMediaMessage || t('myAccount:referralMessage', { discount });
    if ((await Share.open({ title, url })) === 'copied') {
      AlertHelper.success({ message: t('myAccount:linkCopied') });
    }
  };
  const { currentPage, totalPages } = record?.pagination ?? { currentPage: 0, totalPages: 0 };
  const showMore = () => {
    const page = { pageId: String(currentPage + 1), onCallback: noticeOfFailure() };
    if (!isRecordLoading) dispatch(UserActions.fetchUserReferral(page));
  };
  return {
    isOffered,
    discount,
    /** Missing while there is no link to share. */
    share: url ? share : undefined,
    /** Missing once all friends are shown. */
    showMore: currentPage + 1 < totalPages ? showMore : undefined,
    referrals: record?.referralTransactions?.referralTransactionsDetail ?? [],
    total: earnedText(record?.totalIncentiveAmount),
    error: (offer ? !record && recordError : error) || '',
    isLoading: (isLoading && !offer) || (isRecordLoading && !record),
    load() {
      loadOffer();
      loadRecord();
    },
  };
}
