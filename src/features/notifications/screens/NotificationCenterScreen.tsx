import { useEffect } from 'react';
import { Button } from '@/components/button/Button';
import { NothingYet } from '@/components/state/NothingYet';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { allowMessages } from '@/features/inbox/services/messagesMayCome';
import { INBOX_SCREEN, openMessage } from '@/features/inbox/services/openMessage';
import { openJoinPopUp } from '@/features/loyalty/services/offerMembership';
import { AccountPage } from '@/features/myAccount/components/AccountPage';
import { LoginOriginSource } from '@/features/session/AuthConstants';
import { DataProcessingConsent } from '@/features/session/consent/DataProcessingConsent';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationUtils } from '@/navigation/NavigationUtils';
import { RouteNames } from '@/navigation/RouteNames';
import { signInFirst } from '@/navigation/signInFirst';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { Invitation } from '../components/Invitation';
import { MessageCard } from '../components/MessageCard';
import { PushBanner } from '../components/PushBanner';
import { useInbox } from '../useInbox';

/** What the shop has written to the shopper. Where there is nothing, what brings the first message. */
export function NotificationCenterScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { isSignedIn, messages, error, isAllowed, unlinked, load } = useInbox();
  useEffect(() => {
    AnalyticsServiceHelper.trackScreenName({ ga: INBOX_SCREEN, cs: INBOX_SCREEN });
  }, []);

  const openSettings = () =>
    NavigationUtils.navigateToScreen(navigation, RouteNames.homeNotificationsSettingScreen);

  const nothingYet = () => {
    if (unlinked) {
      return (
        <Invitation
          name="LinkOvanti"
          title={t('screenTitle:linkOvanti')}
          text={t('common:notificationDescriptionNonOvantiUser')}
          action={t('myAccount:linkOvanti')}
          onPress={() => openJoinPopUp(navigation, unlinked)}
        />
      );
    }
    if (!isAllowed) {
      return (
        <Invitation
          name="Enable"
          title={t('common:notificationTitle')}
          text={t('common:notificationDescription')}
          action={t('common:enableNotification')}
          onPress={allowMessages}
        />
      );
    }
    return (
      <NothingYet
        icon="Bell-Notifications"
        title={t('discovery:noNotificationsPresent')}
        text={t('common:notificationDescription')}
      />
    );
  };

  return (
    <AccountPage
      title={t('screenTitle:notifications')}
      onBackPress={navigation.goBack}
      renderRight={(ink) =>
        !isHybris && (
          <Button
            type="link"
            icon="settings-menu"
            iconSize={24}
            iconColor={ink}
            aria-label={t('myAccount:notificationSettings')}
            onPress={openSettings}
            testIdButton="btnNotificationSettings"
          />
        )
      }
    >
      {isSignedIn ? (
        <StateAwareComponent
          error={error}
          onErrorPress={load}
          loading={!messages}
          empty={messages?.length === 0}
          renderEmpty={nothingYet()}
          renderComponent={
            <>
              {!isAllowed && <PushBanner onAllow={allowMessages} />}
              {messages?.map((message) => (
                <MessageCard
                  key={`${message.campaignID}/${message.id}`}
                  message={message}
                  onPress={() => openMessage(message)}
                />
              ))}
            </>
          }
        />
      ) : (
        <Invitation
          name="SignIn"
          title={t('myAccount:notificationScreenSignupTitle')}
          text={t('myAccount:notificationScreenSignupDesc')}
          action={t('myAccount:notificationScreenSignUp')}
          onPress={() => signInFirst(LoginOriginSource.OTHER)}
        />
      )}
      {!isHybris && <DataProcessingConsent page="notifications" />}
    </AccountPage>
  );
}
