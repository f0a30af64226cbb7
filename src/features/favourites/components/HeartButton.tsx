import { memo, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { testProps } from '@/components/AutomationUtils';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { type Listable, listedOf } from '../models/Listed';
import { pressHeart } from '../services/pressHeart';
import { FavouriteSelector } from '../state/FavouriteSelector';

interface Props {
  product: Listable;
  /** For reports. */
  page?: string;
  isLarge?: boolean;
}

function heartColour(): string {
  const { purple, sapphire, jaguar } = theme.colors;
  if (ConfigHelper.isConceptDovrin()) return purple;
  return ConfigHelper.isConceptZento() ? sapphire : jaguar;
}

/** Keeps a product, or lets it go. */
export const HeartButton = memo(function HeartButton({ product, page, isLarge = false }: Props) {
  const { t } = useTranslation();
  const listed = useMemo(() => listedOf(product), [product]);
  const isFavourite = useSelector((state: Parameters<typeof FavouriteSelector.isFavourite>[0]) =>
    FavouriteSelector.isFavourite(state, listed),
  );
  return (
    <Touchable
      onPress={() => pressHeart(listed, page)}
      hitSlop={isLarge ? 4 : 6}
      style={[styles.heart, isLarge && styles.large]}
      role="switch"
      aria-checked={isFavourite}
      aria-label={t('discovery:favouriteOf', { product: listed.name })}
      {...testProps(`heart_${listed.code}`)}
    >
      <FontIcon
        name={isFavourite ? 'favourite-filled' : 'new-favourite'}
        size={isLarge ? 20 : 18}
        color={isFavourite ? heartColour() : theme.colors.jaguar}
      />
    </Touchable>
  );
});

const styles = createStyles(({ colors }) => ({
  heart: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white90,
  },
  large: { width: 40, height: 40, borderRadius: 20 },
}));
