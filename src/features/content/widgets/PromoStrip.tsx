import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { legible } from '@/theme/legible';
import { theme } from '@/theme/theme';
import type { PromoStripContent } from '../models/DynamicWidget';
import type { BannerPlace } from '../report/bannerFacts';
import { useBannerPress } from '../report/bannerReport';
import { pictureOf } from './film';

interface Props {
  content: PromoStripContent;
  place: BannerPlace;
}

/** A department's own line of news, over a picture where editors gave one. */
export function PromoStrip({ content, place }: Props) {
  const { banner: [banner] = [], stripPrimaryText, stripSecondaryText, backgroundColor } = content;
  const press = useBannerPress(banner, place);
  const news = stripPrimaryText?.text ?? '';
  const more = stripSecondaryText?.text ?? '';
  const picture = banner && pictureOf(banner);
  if (!picture && !news && !more) return null;
  const link = banner?.urlLink;
  return (
    <Touchable
      activeOpacity={1}
      onPress={link ? () => press(link) : undefined}
      aria-label={news || more ? undefined : banner?.linkUrlText}
      testID="promoStrip"
    >
      <View style={[styles.strip, { backgroundColor: legible(backgroundColor || theme.colors.brandColor) }]}>
        {picture && <Picture source={picture} style={styles.picture} />}
        <Text type="small" numberOfLines={2} style={styles.text}>
          {news !== '' && <Text textType="bold">{news}</Text>}
          {news && more ? ' ' : ''}
          {more}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  strip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: 6,
    paddingHorizontal: layout.screenPadding,
  },
  picture: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  text: { textAlign: 'center', color: colors.white },
}));
