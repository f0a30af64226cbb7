import { Touchable } from '@/components/button/Touchable';
import { ScaledImage } from '@/components/image/ScaledImage';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { Banner } from './addressBannerOf';

const RATIO = 0.3;

interface Props {
  banner: Banner | undefined;
  openLink: (url: string) => void;
}

/** Tells shoppers of a country with national addresses where to find theirs. */
export function NationalAddressBanner({ banner, openLink }: Props) {
  const { t } = useTranslation();
  if (!banner) return null;
  const { picture, page } = banner;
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
