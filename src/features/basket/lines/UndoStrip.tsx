import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { glide } from '@/components/motion/motion';
import { AnimatedTextWithAttributedLabel } from '@/components/text/AnimatedTextWithAttributedLabel';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import type { PendingLine } from './pendingLines';

interface Props {
  pending: PendingLine;
  onUndoPress: (key: string) => void;
}

/** Replaces a removed line while the removal can be undone. */
export function UndoStrip({ pending: { key, line, save, isSending }, onUndoPress }: Props) {
  const { t } = useTranslation();
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    glide(opacity, { toValue: 1 }).start();
  }, [opacity]);
  const undo = isSending ? '' : t('checkOut:undo');
  const done = t(save ? 'checkOut:movedToFavorites' : 'checkOut:removedFromBasket');
  return (
    <AnimatedTextWithAttributedLabel
      headingTextString={line.productName}
      attributedString={`${done}  ${undo}`}
      activeString={undo}
      onActiveString={() => onUndoPress(key)}
      activeStyle={styles.undo}
      testId="undo"
      animatedContainerStyle={{ opacity }}
      shadowContainerStyle={styles.place}
      undoContainerStyle={styles.strip}
    />
  );
}

const styles = createStyles(({ colors }) => ({
  place: { marginVertical: 12 },
  /** A large target, because the time to undo is short. */
  undo: { color: colors.jaguar, fontSize: 15, lineHeight: 32, textDecorationLine: 'underline' },
  strip: { backgroundColor: colors.snow, borderRadius: 8 },
}));
