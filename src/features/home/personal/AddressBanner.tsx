import { useContext } from 'react';
import { Touchable } from '@/components/button/Touchable';
import { ScaledImage } from '@/components/image/ScaledImage';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { usePage } from '../renderer/PageContext';
import { PersonalContext } from './PersonalPage';

const RATIO = 0.3;

/** Tells shoppers of a country with national addresses where to find theirs. */
export function AddressBanner() {
  const { t } = useTranslation();
  const { openLink } = usePage();
  const { addressBanner } = useContext(PersonalContext) ?? {};
  if (!addressBanner) return null;
  const { picture, page } = addressBanner;
  const width = theme.viewport.width - 2 * theme.layout.screenPadding;
  return (
    <Touchable
      onPress={page ? () => openLink(page) : undefined}
      aria-label={t('screenTitle:shortNationalAddress')}
      style={styles.banner}
      testID="addressBanner"
    >
      <ScaledImage
        uri={picture}
        width={width}
        height={Math.round(width * RATIO)}
        resizeMode="cover"
        style={styles.picture}
      />
    </Touchable>
  );
}

const styles = createStyles(({ layout }) => ({
  banner: { marginTop: 16, marginHorizontal: layout.screenPadding },
  picture: { borderRadius: 8 },
}));
