/*
 * Changes the shopper's country after a confirmation. Choosing the current country calls
 * `onSameCountry` and touches nothing else. Otherwise the alert's first button starts the move,
 * which runs strictly in order: basket, session, analytics, locale.
 */
import { AlertHelper } from '@/components/notice/AlertHelper';
import type { CountryCode } from '@/config/countries';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { guestCartsByCountry } from '@/features/cart/services/guestCartsByCountry';
import { endSession } from '@/features/session/services/endSession';
import { I18nService } from '@/i18n/I18nService';
import { LanguageUtils } from '@/i18n/LanguageUtils';
import { LocaleService } from '@/i18n/LocaleService';
import { singleFlight } from '@/utils/singleFlight';

const { t } = I18nService;

/** Ends the session and leaves the basket: both belong to the old country's back end. */
const moveToCountry = singleFlight(async (country: CountryCode) => {
  // Has to come first: after the next steps the guest's session and the old country are no longer
  // current. If it fails, the rest doesn't run and the country stays as it was.
  await guestCartsByCountry.moveCurrentAside();
  await endSession(false);
  await AnalyticsServiceHelper.trackUserCountry(country);
  // The language is carried over, so just the country changes.
  await LanguageUtils.chooseLocale({ country, language: LocaleService.current().language });
});

/** Asks first, because the app restarts in the other country. */
export function changeCountry(country: CountryCode, onSameCountry: () => void): void {
  if (country === LocaleService.current().country) {
    onSameCountry();
    return;
  }
  AlertHelper.showAlert(
    t('myAccount:changeCountryTitle'),
    t('myAccount:changeCountryMessage'),
    { text: t('common:continue'), onPress: () => moveToCountry(country) },
    { text: t('common:cancel') },
  );
}
