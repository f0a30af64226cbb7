import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Picture } from '@/platform/Picture';
import type { PictureSource } from '@/platform/PictureProps';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';
import { Button } from '../button/Button';
import { ErrorText } from '../text/ErrorText';
import { FontIcon, type GlyphName } from '../text/FontIcon';
import { Text } from '../text/Text';

interface Props {
  /** Icon in the shop's colour, where there is no picture. */
  icon?: GlyphName;
  testIdIcon?: string;
  picture?: PictureSource;
  title: string;
  text?: string;
  action?: { title: string; onPress: () => void; testID?: string; testIdTitle?: string };
  /** True for a page that replaces another one by itself: screen readers say the title at once. */
  isUrgent?: boolean;
  /** A second button or link, below the first. */
  children?: ReactNode;
  testID?: string;
  /** Those of title and text. */
  wordTestIDs?: readonly string[];
}

/** Explains why a page is empty, and suggests what to do. */
export function EmptyState({
  icon,
  testIdIcon,
  picture,
  title,
  text,
  action,
  isUrgent = false,
  children,
  testID = 'nothingYet',
  wordTestIDs = [],
}: Props) {
  const Title = isUrgent ? ErrorText : Text;
  const colour = legible(theme.colors.brandColor);
  return (
    // Without a bounce, a pull still refreshes the list around it.
    <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.page} testID={testID}>
      {picture && <Picture source={picture} resizeMode="contain" style={styles.picture} />}
      {icon && (
        <View style={[styles.circle, { backgroundColor: `${colour}14` }]} testID={testIdIcon}>
          <FontIcon name={icon} size={52} color={colour} />
        </View>
      )}
      <View style={styles.words}>
        <Title
          role={isUrgent ? 'alert' : 'heading'}
          type="large"
          textType="bold"
          style={styles.centred}
          testID={wordTestIDs[0]}
        >
          {title}
        </Title>
        {text && (
          <Text isQuiet style={styles.centred} testID={wordTestIDs[1]}>
            {text}
          </Text>
        )}
      </View>
      {action && (
        <Button
          title={action.title}
          onPress={action.onPress}
          containerStyle={styles.button}
          testIdButton={action.testID ?? 'btnNothingYet'}
          testIdTitle={action.testIdTitle}
        />
      )}
      {children}
    </ScrollView>
  );
}

const styles = createStyles(() => ({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    paddingHorizontal: 32,
    paddingVertical: 48,
  },
  // Large enough that the picture's circle has an icon's size beside sparkles and shadow.
  picture: { width: 144, height: 144, marginVertical: -8 },
  circle: { width: 112, height: 112, borderRadius: 56, alignItems: 'center', justifyContent: 'center' },
  words: { gap: 6 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
}));
