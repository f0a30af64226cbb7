import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { Touchable } from '../button/Touchable';
import { FontIcon } from '../text/FontIcon';

interface Props {
  /** Number of full stars. */
  rating: number;
  onPress: (rating: number) => void;
  size?: number;
  /** The rated thing, for screen readers. */
  'aria-label': string;
}

/** Stars to press. */
export function StarRating({ rating, onPress, size = 28, 'aria-label': label }: Props) {
  const { t } = useTranslation();
  const { starRatingActive, silverMist } = theme.colors;
  return (
    <View role="radiogroup" aria-label={label} style={styles.row}>
      {[1, 2, 3, 4, 5].map((value) => (
        <Touchable
          key={value}
          role="radio"
          aria-checked={value === rating}
          aria-label={t('discovery:averageRating', { rating: value })}
          onPress={() => onPress(value)}
          hitSlop={6}
          testID={`star_${value}`}
        >
          <FontIcon
            font="FontAwesome"
            name="star"
            size={size}
            color={value <= rating ? starRatingActive : silverMist}
          />
        </Touchable>
      ))}
    </View>
  );
}

const styles = createStyles(() => ({ row: { flexDirection: 'row', gap: 10 } }));
