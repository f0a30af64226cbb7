import { memo } from 'react';
import { View, type ViewStyle } from 'react-native';
import type { SearchBadge } from '@/models/Badge';
import { BadgeUtils, type TileBadge } from '@/models/BadgeUtils';
import { createStyles } from '@/theme/createStyles';
import { Text } from '../text/Text';

type Corner = Exclude<TileBadge['position'], ''>;

const CORNERS: Corner[] = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'];

interface Props {
  badges: SearchBadge[];
  /** A button stands at the upper end: labels begin below it. */
  isCornerTaken?: boolean;
}

/** The labels of a product, each in its corner of the picture. */
export const TileBadges = memo(function TileBadges({ badges, isCornerTaken = false }: Props) {
  const drawn = BadgeUtils.getTransformedBadge(badges);
  const ofCorner = (corner: Corner) => drawn.filter(({ position, title }) => position === corner && title);
  return CORNERS.flatMap((corner) => {
    const own = ofCorner(corner);
    const isAlone = ofCorner(besides[corner]).length === 0;
    if (own.length === 0) return [];
    return [
      <View
        key={corner}
        style={[
          styles.corner,
          places[corner],
          isAlone && styles.alone,
          isCornerTaken && corner === 'topRight' && styles.lower,
        ]}
      >
        {own.map(({ title, color, textColor, item }) => (
          <Text
            key={item.code ?? title}
            type="smaller"
            textType="bold"
            numberOfLines={1}
            style={[styles.badge, { backgroundColor: color, color: textColor }]}
          >
            {title}
          </Text>
        ))}
      </View>,
    ];
  });
});

const besides: Record<Corner, Corner> = {
  topLeft: 'topRight',
  topRight: 'topLeft',
  bottomLeft: 'bottomRight',
  bottomRight: 'bottomLeft',
};

const places: Record<Corner, ViewStyle> = {
  topLeft: { top: 8, start: 8, alignItems: 'flex-start' },
  topRight: { top: 8, end: 8, alignItems: 'flex-end' },
  bottomLeft: { bottom: 8, start: 8, alignItems: 'flex-start' },
  bottomRight: { bottom: 8, end: 8, alignItems: 'flex-end' },
};

const styles = createStyles(() => ({
  corner: { position: 'absolute', gap: 4, maxWidth: '48%' },
  alone: { maxWidth: '90%' },
  lower: { top: 46 },
  badge: { borderRadius: 3, overflow: 'hidden', paddingHorizontal: 6, paddingVertical: 2 },
}));
