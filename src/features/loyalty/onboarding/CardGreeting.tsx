import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { UserRepository } from '@/features/session/services/UserRepository';
import { attempt } from '@/features/session/state/attempt';
import { tokenFields } from '@/features/session/state/userFields';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { StorageService } from '@/storage/StorageService';
import { createStyles } from '@/theme/createStyles';
import { useMembership } from '../hooks/useMembership';
import { tierEventFacts } from '../tierEventFacts';

type News = 'approved' | 'offered';

/** Congratulates holders of the bank's card, and may tell others about it. */
async function findUnseenNews(isHolder: boolean): Promise<News | undefined> {
  if (isHolder) return (await StorageService.getCbccApprovalOnboardingModalShown()) ? undefined : 'approved';
  const isDue = ConfigHelper.isCbccFeatureOnboarding();
  return isDue && !(await LocalStorage.get(LocalStorageKeys.CARD_OFFERED)) ? 'offered' : undefined;
}

const reportPress = (popup_button_click: string) =>
  AnalyticsServiceHelper.trackGa4CustomEvent('cobrandpopup_click', {
    ...tierEventFacts('user_id'),
    language: ConfigHelper.getLanguage(),
    partner_name: 'nordan',
    popup_button_click,
  });

/** Tells once of the credit card that a bank issues with the loyalty programme. */
export function CardGreeting() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { loyalty, isKnown } = useMembership();
  const isHolder = loyalty?.isCBCCUser === true;
  const isFocused = useIsFocused();
  const [news, setNews] = useState<News>();
  useEffect(() => {
    if (isFocused && isKnown) findUnseenNews(isHolder).then(setNews);
  }, [isHolder, isKnown, isFocused]);
  if (!news || !isFocused) return null;

  const isApproved = news === 'approved';
  const dismiss = () => {
    setNews(undefined);
    if (isApproved) {
      StorageService.setCbccApprovalOnboardingModalShown();
      attempt('The greeting of a card', async () =>
        UserRepository.updateCbccApprovalOnboardStatus({
          params: await tokenFields(),
        }),
      );
    } else LocalStorage.set(LocalStorageKeys.CARD_OFFERED, true);
  };
  const close = () => {
    dismiss();
    reportPress('close');
  };
  const open = () => {
    dismiss();
    reportPress('know_more');
    if (isApproved) navigateToLoyaltyScreen(navigation);
    else navigation.navigate('cbccLandingScreen', { isFrom: 'home' });
  };
  const content = (
    <View style={styles.content}>
      <Picture source={ConfigHelper.getCbccCardUrl()} resizeMode="contain" style={styles.card} />
      <Text role="heading" type="large" textType="bold" style={styles.centred}>
        {t(isApproved ? 'myAccount:cardIsYours' : 'myAccount:nordanCreditCard')}
      </Text>
      <Text isQuiet style={styles.centred}>
        {t(isApproved ? 'myAccount:cardIsYoursText' : 'myAccount:cardOfferedText')}
      </Text>
      <Button
        title={t(isApproved ? 'myAccount:viewMyAccount' : 'myAccount:knowMoreText')}
        textType="bold"
        onPress={open}
        containerStyle={styles.button}
        testIdButton="btnCardNews"
      />
      <Button type="link" title={t('common:close')} onPress={close} testIdButton="btnCloseCardNews" />
    </View>
  );
  return <BottomSheetModal isModalVisible onCloseModal={close} content={content} testID={`card-${news}`} />;
}

const styles = createStyles(({ layout }) => ({
  content: { alignItems: 'center', gap: 12, padding: layout.screenPadding },
  card: { width: 240, height: 152 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 8 },
}));
