import { memo, useMemo } from 'react';
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { theme } from '@/theme/theme';
import { numberInCode } from '@/utils/productCodes';
import { type Listable, listedOf } from '../models/Listed';
import { pressHeart } from '../services/pressHeart';
import { FavouriteSelector } from '../state/FavouriteSelector';
import { RoundButton } from './RoundButton';
import { useHeartbeat } from './useHeartbeat';

interface Props {
  product: Listable;
  /** Page name for reports. */
  page?: string;
  isLarge?: boolean;
}

function heartColour(): string {
  const { purple, sapphire, jaguar } = theme.colors;
  if (ConfigHelper.isConceptDovrin()) return purple;
  return ConfigHelper.isConceptZento() ? sapphire : jaguar;
}

/** Adds a product to the favourites, or removes it. */
export const HeartButton = memo(function HeartButton({ product, page, isLarge }: Props) {
  const { t } = useTranslation();
  const listedProduct = useMemo(() => listedOf(product), [product]);
  const isFavourite = useSelector((state: Parameters<typeof FavouriteSelector.isFavourite>[0]) =>
    FavouriteSelector.isFavourite(state, listedProduct),
  );
  const heartbeat = useHeartbeat(isFavourite);
  return (
    <RoundButton
      icon={isFavourite ? 'favourite-filled' : 'new-favourite'}
      colour={isFavourite ? heartColour() : undefined}
      isLarge={isLarge}
      motion={isLarge && heartbeat.motion}
      onPress={() => {
        heartbeat.expect();
        pressHeart(listedProduct, page);
      }}
      role="switch"
      aria-checked={isFavourite}
      aria-label={t('discovery:favouriteOf', { product: listedProduct.name })}
      testID={`heart_${numberInCode(listedProduct.code)}`}
    />
  );
});
