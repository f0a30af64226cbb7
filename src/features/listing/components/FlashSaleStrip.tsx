/*
 * Shows the name of a sale, with a countdown when there is a timer and as HTML text when there is
 * none. Once the countdown reports its end, local state removes the strip without help from the
 * parent.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { HtmlText } from '@/components/html/HtmlText';
import { ProductCarouselTimer } from '@/components/media/ProductCarouselTimer';
import { type CountdownTimer, isLive } from '@/components/media/useCountdown';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** May contain markup from the editors. */
  title: string;
  /**
   * Without it nothing can end, so the strip stays as long as there is a title.
   */
  timer?: CountdownTimer;
}

/** Name and remaining time of the sale that a listing belongs to. */
export function FlashSaleStrip({ title, timer }: Props) {
  // The initialiser covers a sale that is already over at mount, so its strip isn't drawn first
  // and then removed. Later the timer's callback sets it.
  const [hasEnded, setEnded] = useState(() => timer !== undefined && !isLive(timer));
  if (!title || hasEnded) return null;
  return (
    <View style={styles.strip} testID="flashSaleStrip">
      {timer ? (
        <>
          <Text textType="bold" numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          <ProductCarouselTimer timer={timer} isOfferStrip triggerHideRailCallback={() => setEnded(true)} />
        </>
      ) : (
        <HtmlText value={title} style={styles.words} textStyle={styles.light} onLinkPress={() => {}} />
      )}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  strip: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 6,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.salePurple,
  },
  title: { flexShrink: 1, color: colors.white },
  words: { flexShrink: 1 },
  light: { color: colors.white, textAlign: 'center' },
}));
