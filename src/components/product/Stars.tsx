import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { FontIcon } from '../text/FontIcon';
import { ReadAsOne } from '../wrappers/ReadAsOne';

const PLACES = [0, 1, 2, 3, 4];

interface Props {
  rating?: number;
  size?: number;
}

/** A rating of up to five stars, the last one partly filled. */
export function Stars({ rating = 0, size = 14 }: Props) {
  const { t } = useTranslation();
  const row = (color: string) => (
    <View style={styles.row}>
      {PLACES.map((place) => (
        <FontIcon
          key={place}
          font="FontAwesome"
          name="star"
          size={size}
          color={color}
          style={{ width: size }}
        />
      ))}
    </View>
  );
  const share = Math.max(0, Math.min(1, rating / PLACES.length));
  return (
    <ReadAsOne role="img" aria-label={t('discovery:averageRating', { rating: rating.toFixed(1) })}>
      {row(theme.colors.silverMist)}
      <View style={[styles.full, { width: `${share * 100}%` }]}>{row(theme.colors.starRatingActive)}</View>
    </ReadAsOne>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', gap: 2 },
  full: { position: 'absolute', top: 0, start: 0, overflow: 'hidden' },
}));
