import { View } from 'react-native';
import { useBusyPress } from '@/components/button/useBusyPress';
import { ToggleSwitch } from '@/components/form/ToggleSwitch';
import { Text } from '@/components/text/Text';
import { allowMessages, stopMessages } from '@/features/inbox/services/messagesMayCome';
import { AccountPage } from '@/features/myAccount/components/AccountPage';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { useMessagesMayCome } from '../useMessagesMayCome';

/** The switch for messages to this phone. */
export function NotificationsSettingScreen() {
  const { t } = useTranslation();
  const isAllowed = useMessagesMayCome();
  const { isBusy, onPress: turn } = useBusyPress((isOn: boolean) =>
    isOn ? allowMessages() : stopMessages(),
  );

  return (
    <AccountPage title={t('myAccount:notificationSettings')}>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text textType="bold">{t('myAccount:pushNotifications')}</Text>
          <Text type="small" isQuiet>
            {t('myAccount:pushNotificationsText')}
          </Text>
        </View>
        <ToggleSwitch
          aria-label={t('myAccount:pushNotifications')}
          value={isAllowed}
          disabled={isBusy}
          onToggle={turn}
          testID="togglePush"
        />
      </View>
    </AccountPage>
  );
}

const styles = createStyles(({ card, layout }) => ({
  row: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: layout.screenPadding,
  },
  words: { flex: 1, gap: 4 },
}));
