import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { NavigationRow } from '@/components/list/NavigationRow';
import { SectionTitle } from '@/components/text/SectionTitle';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { useTranslation } from '@/i18n/useTranslation';
import { callCustomerCare } from '@/navigation/callCustomerCare';
import { openPageLink } from '@/navigation/openLink';
import { openWhatsApp } from '@/navigation/openWhatsApp';
import { createStyles } from '@/theme/createStyles';
import type { Confirmation } from '../Confirmation';

/** Contacts for help with an order: WhatsApp where it is offered, else a phone number. */
export function HelpContacts({ order }: Pick<Confirmation, 'order'>) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isWhatsAppVisible = useSelector(ExperimentSelector.isThankYouWhatsAppVisible);
  useEffect(() => {
    dispatch(ExperimentActions.getThankYouPageABTestData());
  }, [dispatch]);

  function writeByWhatsApp(): void {
    RecommendationsService.trackMonetateABTest(PageTypeEvents.THANK_YOU_PAGE_WHATS_APP_CLICK);
    openWhatsApp();
  }
  return (
    <View style={styles.card} testID="contact">
      <SectionTitle title={t('checkOut:needHelp')} />
      <NavigationRow
        {...(isWhatsAppVisible
          ? { title: t('checkOut:whatsAppUs'), onPress: writeByWhatsApp, prefixTestId: 'whatsApp_' }
          : { title: t('checkOut:callUs'), onPress: callCustomerCare, prefixTestId: 'call_' })}
        isShowDivider
      />
      <NavigationRow
        title={t('checkOut:writeToUs')}
        onPress={() => openPageLink(ConfigHelper.getContactUsUrl())}
        isShowDivider={!order.isOfGiftCards}
        prefixTestId="write_"
      />
      {!order.isOfGiftCards && (
        <NavigationRow
          title={t('myAccount:returnPolicy')}
          onPress={() => openPageLink(ConfigHelper.getHelpReturnLink())}
          prefixTestId="returns_"
        />
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({ card: { paddingTop: 4, backgroundColor: colors.white } }));
