import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

/** Suggests notifications above the messages, to shoppers who would miss the next one. */
export function PushBanner({ onAllow }: { onAllow: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.banner} testID="notifTestId">
      <View style={styles.words}>
        <Text type="large" textType="bold">
          {t('common:notificationTitle')}
        </Text>
        <Text type="small" isQuiet>
          {t('common:notificationDescription')}
        </Text>
        <Button
          title={t('common:enableNotification')}
          size="small"
          onPress={onAllow}
          containerStyle={styles.button}
          testIdButton="btnStartEnablePushNotificationsScreen"
          testIdTitle="txtStartEnablePushNotificationsScreen"
        />
      </View>
      <Picture source={Images.notificationBellIcon} resizeMode="contain" style={styles.picture} />
    </View>
  );
}

const styles = createStyles(({ card, layout }) => ({
  banner: {
    ...card,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    marginHorizontal: layout.screenPadding,
  },
  words: { flex: 1, gap: 8 },
  button: { alignSelf: 'flex-start' },
  picture: { width: '20%', height: 64 },
}));
