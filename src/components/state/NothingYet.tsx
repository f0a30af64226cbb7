import { View } from 'react-native';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { Button } from '../button/Button';
import { FontIcon, type GlyphName } from '../text/FontIcon';
import { Text } from '../text/Text';

interface Props {
  icon: GlyphName;
  title: string;
  text: string;
  action?: { title: string; onPress: () => void };
}

/** What will stand on a page once the shopper has some, and the way there. */
export const NothingYet = ({ icon, title, text, action }: Props) => (
  <View style={styles.middle} testID="nothingYet">
    <FontIcon name={icon} size={72} color={theme.colors.silverDark} />
    <Text role="heading" type="large" textType="bold" style={styles.centred}>
      {title}
    </Text>
    <Text style={[styles.centred, styles.quiet]}>{text}</Text>
    {action && (
      <Button
        title={action.title}
        textType="bold"
        viewClassName="checkout:ctaButton"
        onPress={action.onPress}
        containerStyle={styles.button}
        testIdButton="btnNothingYet"
      />
    )}
  </View>
);

const styles = createStyles(({ colors }) => ({
  middle: { alignItems: 'center', gap: 12, paddingHorizontal: 32, paddingVertical: 72 },
  centred: { textAlign: 'center' },
  quiet: { color: colors.gray },
  button: { alignSelf: 'stretch', marginTop: 12 },
}));
