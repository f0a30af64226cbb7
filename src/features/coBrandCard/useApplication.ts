import { useMemo, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { LoyaltyService } from '@/features/loyalty/services/LoyaltyService';
import { reloadMembership } from '@/features/loyalty/services/reloadMembership';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { BuildConfig } from '@/platform/BuildConfig';
import { messageOf } from '@/store/request';
import { rememberShopperNow } from '@/store/shopperNow';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';

/** Texts for applications that were sent before. */
const KNOWN: Partial<Record<string, TextKey>> = {
  UNDER_REVIEW: 'myAccount:cbccUnderReview',
  APPROVED: 'myAccount:cbccApproved',
};
const NOTICE = 5000;

/** The bank's page must use HTTPS, except in the local sandbox. */
const isSafe = (url: string): boolean =>
  url.startsWith('https://') ||
  (url.startsWith('http://') && BuildConfig.PAGES_BASE_URL.startsWith('http://'));

/** Opens the bank's application. Only one check runs at a time, because each may begin an application. */
export function useApplication() {
  const [isChecking, setChecking] = useState(false);
  const [page, setPage] = useState<string>();
  const actions = useMemo(() => {
    const check = singleFlight(async () => {
      const hasShopperChanged = rememberShopperNow();
      setChecking(true);
      try {
        const { applicationStatus = '', applicationURL = '' } = await LoyaltyService.coBrandStatus();
        if (hasShopperChanged()) return;
        const known = KNOWN[applicationStatus];
        if (known) AlertHelper.success({ message: I18nService.t(known), duration: NOTICE });
        else if (isSafe(applicationURL)) setPage(applicationURL);
        else throw new Error('No page to apply on');
        // An application makes the shopper a member, and the card includes a tier.
        reloadMembership();
      } catch (error) {
        Logger.info('Opening the card application failed', messageOf(error));
        if (!hasShopperChanged()) AlertHelper.showAlert('', I18nService.t('common:genericError'));
      } finally {
        setChecking(false);
      }
    });
    return {
      check,
      leave: () => setPage(undefined),
      /** The bank opens this address when the application is complete. */
      follow(url: string): 'follow' {
        if (url.includes('application-complete')) {
          setPage(undefined);
          check();
        }
        return 'follow';
      },
    };
  }, []);
  return { isChecking, page, ...actions };
}
