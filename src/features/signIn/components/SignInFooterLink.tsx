import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  message: string;
  link: string;
  onPress: () => void;
  testId: string;
}

/** A question with the way to its answer, at the foot of a page. */
export function SignInFooterLink({ message, link, onPress, testId }: Props) {
  return (
    <View style={styles.row}>
      <Text type="small" testID={`txt${testId}Message`}>
        {message}
      </Text>
      <Button
        type="link"
        size="small"
        title={link}
        onPress={onPress}
        titleStyle={styles.link}
        containerStyle={styles.button}
        testIdButton={`btn${testId}`}
        testIdTitle={`txt${testId}`}
      />
      <View style={styles.sign}>
        <FontIcon
          name={I18nService.select({ ltr: 'chevron-right', rtl: 'chevron-left' })}
          size={16}
          color={theme.colors.lightGray}
          testID="IcoNavigation"
        />
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    ...(isHybris
      ? { borderTopWidth: 1, borderColor: colors.lightGray, marginHorizontal: 20, paddingVertical: 14 }
      : { paddingHorizontal: 20, paddingBottom: 14 }),
  },
  link: { color: isHybris ? colors.primaryColor : colors.sapphire },
  button: { paddingHorizontal: 4, paddingVertical: 0 },
  sign: { marginStart: 'auto' },
}));
