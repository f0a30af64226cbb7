import { type ReactNode, useEffect, useState } from 'react';
import { Animated, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { glide } from '@/components/motion/motion';
import { Text } from '@/components/text/Text';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

interface Props {
  /** Fills the head of the page from edge to edge. */
  hero?: ReactNode;
  /** Above the title. */
  picture?: ReactNode;
  title?: string;
  text?: string;
  children?: ReactNode;
  action: string;
  onAction: () => void;
  isBusy?: boolean;
  /** Title of the button that skips the step. */
  skip?: string;
  onSkip?: () => void;
}

/** A step of the first launch with its two buttons. */
export function OnBoardingPage({
  hero,
  picture,
  title,
  text,
  children,
  action,
  onAction,
  isBusy = false,
  skip,
  onSkip,
}: Props) {
  const [presence] = useState(() => new Animated.Value(0));
  useEffect(() => glide(presence, { toValue: 1, duration: 320 }).start(), [presence]);
  const translateY = presence.interpolate({ inputRange: [0, 1], outputRange: [16, 0] });

  return (
    <View style={styles.screen}>
      <StatusBarColor barColor={theme.colors.white} />
      <Animated.View style={[styles.whole, { opacity: presence, transform: [{ translateY }] }]}>
        <ScrollView
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[styles.content, !hero && styles.middle]}
        >
          {hero}
          {picture}
          {title && (
            <Text role="heading" aria-level={1} type="custom" textType="bold" style={styles.title}>
              {title}
            </Text>
          )}
          {text && (
            <Text type="medium" style={styles.text}>
              {text}
            </Text>
          )}
          {children}
        </ScrollView>
        <View style={styles.foot}>
          <Button title={action} onPress={onAction} isBusy={isBusy} testIdButton="btnOnBoarding" />
          {skip && (
            <Button
              type="link"
              title={skip}
              textFieldType="regular"
              textType="normal"
              disabled={isBusy}
              onPress={onSkip}
              titleStyle={styles.skip}
              testIdButton="btnSkip"
            />
          )}
        </View>
      </Animated.View>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  whole: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 24 },
  middle: { justifyContent: 'center', paddingTop: 24 },
  title: {
    fontSize: 24,
    lineHeight: 32,
    textAlign: 'center',
    color: colors.jaguar,
    marginTop: 24,
    marginHorizontal: 32,
  },
  text: { textAlign: 'center', color: colors.gray, marginTop: 8, marginHorizontal: 40 },
  foot: { paddingTop: 12, paddingBottom: 20, paddingHorizontal: layout.screenPadding, gap: 14 },
  skip: { color: colors.gray },
}));
