/*
 * Gives each row of the account its extra text or flag. The hook reads the credit and the
 * experiment once, and the function it returns then decides row by row; the first rule that fits
 * wins.
 */
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Profile } from '@/features/account/models/Profile';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { meaningOf } from '@/navigation/links/meaningOf';
import { priceText } from '@/utils/priceText';
import { hasCreditRow, isWallet, type Row } from './accountSections';
import type { RowDetails } from './components/MenuCard';
import { useCredit } from './useCredit';

/** Details beside the titles of the account's rows. */
export function useRowDetails(profile: Profile | null): (row: Row) => RowDetails {
  const { t } = useTranslation();
  const credit = useCredit(hasCreditRow(profile));
  const hasWhatsApp = useSelector(ExperimentSelector.isAccountWhatsAppVisible);

  return (row) => {
    const { navigationData: place } = row;
    // Credit is compared as formatted text, because that is how it arrives. Zero shows nothing,
    // like a failure, and undefined means it is still loading.
    if (place === 'MyCredit') return { rightText: credit === priceText(0) ? '' : credit };
    if (isWallet(row) && ConfigHelper.isOvantiPayWalletNew()) return { isNewFlag: true };
    if (place === 'Gift-card' && ConfigHelper.isGiftCardNewFlag()) return { isNewFlag: true };
    // A contact row is known by its name or by the meaning of its link.
    const isContact = place === 'ContactUs' || meaningOf(place).kind === 'contactUs';
    return hasWhatsApp && isContact ? { description: t('checkOut:whatsAppUs') } : {};
  };
}
