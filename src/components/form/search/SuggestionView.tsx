import { useEffect, useRef } from 'react';
import { Animated, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { glide } from '../../motion/motion';

interface Props {
  suggestion: string;
  /** The suggestion is the last element of the bar. */
  isLast?: boolean;
}

const MOST_LETTERS = 16;
/** High enough for Arabic letters. */
const LINE = 24;

const shortened = (text: string): string =>
  text.length > MOST_LETTERS ? `${text.slice(0, MOST_LETTERS)}…` : text;

/** Suggestions that take turns in the search bar. */
export function SuggestionView({ suggestion, isLast = false }: Props) {
  const place = useRef(new Animated.Value(0)).current;
  const isFirst = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new suggestion starts the move
  useEffect(() => {
    if (isFirst.current) {
      isFirst.current = false;
      return;
    }
    place.setValue(LINE);
    const move = glide(place, { toValue: 0, duration: 400 });
    move.start();
    return () => move.stop();
  }, [suggestion, place]);

  return (
    <View aria-hidden style={[styles.overlay, isLast && styles.last]}>
      <Text type="small" maxFontSizeMultiplier={1} style={styles.lead}>
        {I18nService.t('common:searchFor')}
      </Text>
      <Animated.Text
        numberOfLines={1}
        allowFontScaling={false}
        style={[styles.suggestion, { transform: [{ translateY: place }] }]}
      >
        {`"${shortened(suggestion)}"`}
      </Animated.Text>
    </View>
  );
}

const styles = createStyles(({ colors, font }) => {
  const line = { ...font.fontStyle.regular, fontSize: 14, lineHeight: LINE };
  return {
    last: { end: 8 },
    overlay: {
      position: 'absolute',
      start: PlatformUtils.isIOS() ? 42 : 45,
      end: 36,
      height: LINE,
      flexDirection: 'row',
      overflow: 'hidden',
      // A press is for the field below.
      pointerEvents: 'none',
    },
    lead: { ...line, marginEnd: 4, color: colors.darkgray },
    suggestion: { ...line, flexShrink: 1, color: colors.mediumGrey2, includeFontPadding: false },
  };
});
