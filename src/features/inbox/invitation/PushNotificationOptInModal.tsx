/*
 * Shows a sheet that invites the shopper to allow messages. Agreeing and declining share one path
 * that reports the choice and closes the sheet; agreeing then goes on to the system's own question
 * and brings the app in line with the answer. The page that invited is part of each reported name,
 * so the pages can be told apart.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { attempt } from '@/features/session/state/attempt';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { syncPushPermission } from '../services/messagesMayCome';
import { NotificationManager } from '../services/NotificationManager';
import type { InvitingPage } from './offerNotifications';

interface Props {
  pageType: InvitingPage;
  onClose: () => void;
}

/** Explains the messages before the phone asks, because the phone asks only a few times. */
export function PushNotificationOptInModal({ pageType, onClose }: Props) {
  const { t } = useTranslation();
  // On the homepage, the impression is reported as "homepage_impression" with the label
  // "homepage_viewed".
  const reportAction = (action: string, label: string) =>
    report(pageType, `${pageType}_${action}`, `${pageType}_${label}`);
  // biome-ignore lint/correctness/useExhaustiveDependencies: seen once, when it opens.
  useEffect(() => {
    reportAction('impression', 'viewed');
  }, []);

  // Each answer is reported twice, in different forms. Declining on a "pdp" gives
  // "pdp_deny_clicked" with the label "pdp_clicked", and the event "Optin_skip_push_pdp".
  function answer(action: string, event: string): void {
    reportAction(action, 'clicked');
    AnalyticsServiceHelper.trackGa4CustomEvent(`${event}_${pageType}`);
    onClose();
  }
  // The sheet is closed before the system asks, so the two do not compete for the screen. The rest
  // may run when this component is already gone and must not rely on its state. The sync comes
  // last, because it needs the permission as it stands after the question.
  async function allow(): Promise<void> {
    answer('allow_clicked', 'Optin_push');
    await attempt('Asking for the notification permission', NotificationManager.promptForPushNotification);
    await syncPushPermission();
  }
  // Closing the sheet without pressing a button also ends here and is reported as a refusal.
  const deny = () => answer('deny_clicked', 'Optin_skip_push');
  return (
    <BottomSheetModal
      isModalVisible
      onCloseModal={deny}
      testID="pushInvitation"
      content={
        <View style={styles.content}>
          <Picture
            source={I18nService.select({ ltr: Images.notificationOptinEn, rtl: Images.notificationOptinAr })}
            resizeMode="contain"
            style={styles.picture}
          />
          <Text role="heading" type="large" textType="bold" style={styles.text}>
            {t('onBoarding:notifyTitle')}
          </Text>
          <Text style={styles.text}>{t('onBoarding:notifyText')}</Text>
          <Button
            title={t('onBoarding:notifyMe')}
            textType="bold"
            containerStyle={styles.allow}
            onPress={allow}
            testIdButton="btnAllowPush"
          />
          <Button type="link" title={t('onBoarding:notNow')} onPress={deny} testIdButton="btnDenyPush" />
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({
  content: { paddingHorizontal: layout.screenPadding, paddingTop: 8, gap: 10 },
  picture: { width: 140, height: 140, alignSelf: 'center' },
  text: { textAlign: 'center' },
  allow: { marginTop: 10 },
}));
