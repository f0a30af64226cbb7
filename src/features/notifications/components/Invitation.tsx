import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  title: string;
  text: string;
  action: string;
  onPress: () => void;
  /** Names the button for tests. */
  name: string;
}

/** Where there are no messages yet: what the shopper can do to get some. */
export const Invitation = ({ title, text, action, onPress, name }: Props) => (
  <View style={styles.page}>
    <Picture
      source={I18nService.select({ ltr: Images.notificationOptinEn, rtl: Images.notificationOptinAr })}
      resizeMode="contain"
      style={styles.picture}
    />
    <Text role="heading" type="extraLarge" textType="bold" style={styles.centred}>
      {title}
    </Text>
    <Text style={[styles.centred, styles.quiet]}>{text}</Text>
    <Button
      title={action}
      viewClassName="checkout:ctaButton"
      onPress={onPress}
      containerStyle={styles.button}
      testIdButton={`btnStart${name}NotificationsScreen`}
      testIdTitle={`txtStart${name}NotificationsScreen`}
    />
  </View>
);

const styles = createStyles(({ colors }) => ({
  page: { alignItems: 'center', gap: 12, paddingHorizontal: 32, paddingVertical: 32 },
  picture: { width: 240, height: 220 },
  centred: { textAlign: 'center' },
  quiet: { color: colors.gray },
  button: { alignSelf: 'stretch', marginTop: 12 },
}));
