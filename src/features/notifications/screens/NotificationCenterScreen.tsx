import { useEffect } from 'react';
import { Button } from '@/components/button/Button';
import { EmptyState } from '@/components/state/EmptyState';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { allowMessages } from '@/features/inbox/services/messagesMayCome';
import { INBOX_SCREEN, openMessage } from '@/features/inbox/services/openMessage';
import type { LookUp } from '@/features/loyalty/services/LoyaltyServiceTypes';
import { openJoinPopUp } from '@/features/loyalty/services/offerMembership';
import { AccountPage } from '@/features/myAccount/components/AccountPage';
import { DataProcessingConsent } from '@/features/session/consent/DataProcessingConsent';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { signInFirst } from '@/navigation/signInFirst';
import { type AppNavigation, useAppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { Images } from '@/theme/images/Images';
import { MessageCard } from '../components/MessageCard';
import { PushBanner } from '../components/PushBanner';
import { useInbox } from '../useInbox';

/** The picture and button of an empty inbox. */
const invitation = (name: string, title: string, onPress: () => void) => ({
  picture: I18nService.select({ ltr: Images.notificationOptinEn, rtl: Images.notificationOptinAr }),
  action: {
    title,
    onPress,
    testID: `btnStart${name}NotificationsScreen`,
    testIdTitle: `txtStart${name}NotificationsScreen`,
  },
});

/** Links the membership that belongs to the shopper's phone number. */
async function linkMembership(navigation: AppNavigation, membership: LookUp): Promise<void> {
  if (!(await openJoinPopUp(navigation, membership))) return;
  const [event, status] = isHybris
    ? ['ovanti_account_confirmed', 'linked_ovanti']
    : ['notification_link_ovanti', 'linked'];
  AnalyticsServiceHelper.trackGa4CustomEvent(event, { status, ovanti_id: membership.cardNumber });
}

/** The shop's messages. An empty inbox suggests how to get some. */
export function NotificationCenterScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { isSignedIn, messages, error, isAllowed, unlinkedMembership, load } = useInbox();
  useEffect(() => {
    AnalyticsServiceHelper.trackScreenName({ ga: INBOX_SCREEN, cs: INBOX_SCREEN });
  }, []);

  const openSettings = () => navigation.navigate('notificationsSetting');

  const nothingYet = () => {
    if (unlinkedMembership) {
      return (
        <EmptyState
          {...invitation('LinkOvanti', t('myAccount:linkOvanti'), () =>
            linkMembership(navigation, unlinkedMembership),
          )}
          title={t('screenTitle:linkOvanti')}
          text={t('common:notificationDescriptionNonOvantiUser')}
          wordTestIDs={['linkOvantiTitleTestId', 'linkOvantiDescriptionTestId']}
        />
      );
    }
    if (!isAllowed) {
      return (
        <EmptyState
          {...invitation('Enable', t('common:enableNotification'), allowMessages)}
          title={t('common:notificationTitle')}
          text={t('common:notificationDescription')}
          wordTestIDs={['saveTwiceTestId', 'saveTwiceDescriptionTestId']}
        />
      );
    }
    return (
      <EmptyState
        icon="Bell-Notifications"
        title={t('discovery:noNotificationsPresent')}
        text={t('common:notificationDescription')}
        wordTestIDs={['noNotificationstestId']}
      />
    );
  };

  return (
    <AccountPage
      title={t('screenTitle:notifications')}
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
        <EmptyState
          {...invitation('Enable', t('myAccount:signUpOrSignIn'), () => signInFirst('OTHER'))}
          title={t('myAccount:notificationScreenSignupTitle')}
          text={t('myAccount:notificationScreenSignupDesc')}
          wordTestIDs={['stayInKnowTestId']}
        />
      )}
      {!isHybris && <DataProcessingConsent page="notifications" />}
    </AccountPage>
  );
}
