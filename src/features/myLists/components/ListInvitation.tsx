import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FontIcon, type GlyphName } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  icon: GlyphName;
  title: string;
  text?: string;
  action: string;
  onPress: () => void;
  testID: string;
}

/** What could be here, and how it gets here. */
export const ListInvitation = ({ icon, title, text, action, onPress, testID }: Props) => (
  <View style={styles.middle}>
    <FontIcon name={icon} size={64} color={theme.colors.coolGrayTwo} testID="icoEmptyFavouritesIcon" />
    <View style={styles.words}>
      <Text role="heading" type="medium" textType="bold" style={styles.text}>
        {title}
      </Text>
      {text && <Text style={[styles.text, styles.quiet]}>{text}</Text>}
    </View>
    <Button
      title={action}
      textType="bold"
      viewClassName="checkout:ctaButton"
      onPress={onPress}
      containerStyle={styles.button}
      testIdButton={testID}
    />
  </View>
);

const styles = createStyles(({ colors }) => ({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 32 },
  words: { gap: 6 },
  text: { textAlign: 'center' },
  quiet: { color: colors.gray },
  button: { alignSelf: 'stretch' },
}));
