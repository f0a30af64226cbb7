import { useEffect, useState } from 'react';
import { AccessibilityInfo, Animated, View } from 'react-native';
import { glide } from '@/components/motion/motion';
import { AttributedLabel } from '@/components/text/AttributedLabel';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { WithBoxShadow } from '@/components/wrappers/WithBoxShadow';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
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
  const news = `${line.productName} ${done}`;
  useEffect(() => AccessibilityInfo.announceForAccessibility(news), [news]);
  return (
    <Animated.View role="status" style={{ opacity }}>
      <WithBoxShadow containerStyle={styles.place}>
        <View style={styles.strip}>
          <Text testID="txtundo">{line.productName}</Text>
          <View style={styles.sentence}>
            {save && (
              <FontIcon
                name="favourite-filled"
                size={16}
                color={theme.colors.watermelon}
                testID="icoFavourite"
              />
            )}
            <AttributedLabel
              type="small"
              attributedString={`${done}  ${undo}`}
              activeString={undo}
              onPressActiveString={() => onUndoPress(key)}
              activeStyle={styles.undo}
              style={styles.words}
            />
          </View>
        </View>
      </WithBoxShadow>
    </Animated.View>
  );
}

const styles = createStyles(({ colors }) => ({
  place: { marginVertical: 12 },
  strip: { gap: 4, padding: 16, borderRadius: 8, backgroundColor: colors.snow },
  sentence: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  words: { flexShrink: 1, color: colors.coolGray },
  /** A large target, because the time to undo is short. */
  undo: { color: colors.jaguar, fontSize: 15, lineHeight: 32, textDecorationLine: 'underline' },
}));
