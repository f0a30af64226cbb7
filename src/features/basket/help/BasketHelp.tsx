import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { NavigationRow } from '@/components/list/NavigationRow';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { SectionTitle } from '@/components/text/SectionTitle';
import { inFrame } from '@/components/text/textDesign';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { useLiveChat } from '@/features/session/components/useLiveChat';
import { useTranslation } from '@/i18n/useTranslation';
import { callCustomerCare } from '@/navigation/callCustomerCare';
import { openPageLink } from '@/navigation/openLink';
import { openWhatsApp } from '@/navigation/openWhatsApp';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';

/** The toolbar's "Help", which opens a sheet with ways to reach the shop. */
export function BasketHelp({ ink }: { ink: string }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const [isOpen, setOpen] = useState(false);
  const chat = useLiveChat();
  const navigation = useAppNavigation();
  const hasWhatsApp = useSelector(ExperimentSelector.isBasketWhatsAppVisible);
  useEffect(() => {
    dispatch(ExperimentActions.getWhatsABTestData());
  }, [dispatch]);

  const closeAnd = (go: () => void) => () => {
    setOpen(false);
    go();
  };
  function writeByWhatsApp(): void {
    RecommendationsService.trackMonetateABTest(PageTypeEvents.BASKET_HELP_PAGE_WHATS_APP_CLICK);
    openWhatsApp();
  }
  const ways = [
    ...(chat ? [{ title: t('myAccount:chatWithUs'), onPress: chat }] : []),
    ...(hasWhatsApp ? [{ title: t('checkOut:whatsAppUs'), onPress: writeByWhatsApp }] : []),
    {
      title: t('checkOut:callUsAt', { number: ConfigHelper.getCustomerCarePhoneNumber() }),
      onPress: callCustomerCare,
    },
    { title: t('checkOut:writeToUs'), onPress: () => navigation.navigate('writeToUs') },
    {
      title: t('myAccount:returnPolicy'),
      onPress: () => openPageLink(ConfigHelper.getHelpReturnLink()),
    },
  ];
  return (
    <>
      <Button
        type="link"
        title={t('checkOut:help')}
        {...inFrame}
        onPress={() => setOpen(true)}
        titleStyle={{ color: ink }}
        testIdButton="btnHelpLinkButton"
        testIdTitle="ttlHelpLinkButton"
      />
      <BottomSheetModal
        isModalVisible={isOpen}
        onCloseModal={() => setOpen(false)}
        aria-label={t('checkOut:needHelp')}
        testID="modHelpModal"
        content={
          <View style={styles.sheet}>
            <SectionTitle title={t('checkOut:needHelp')} testID="txtNeedHelp" />
            {ways.map(({ title, onPress }, at) => (
              <NavigationRow
                key={title}
                title={title}
                onPress={closeAnd(onPress)}
                isShowDivider={at < ways.length - 1}
                testID="btnHelpIconButton"
                testIdTitle="ttlHelpItemButton"
              />
            ))}
          </View>
        }
      />
    </>
  );
}

const styles = createStyles(() => ({ sheet: { paddingBottom: 12 } }));
