import { memo } from 'react';
import { View } from 'react-native';
import { Touchable } from '@/components/button/Touchable';
import { ScaledImage } from '@/components/image/ScaledImage';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';
import { BannerTemplateType } from '@/utils/AppConstants';
import type { Banner } from '../models/Banner';
import { usePage } from '../renderer/PageContext';
import { BannerCaption } from './BannerCaption';

interface Props {
  banner: Banner;
  width: number;
  /** Where the picture's proportions are known before it has arrived. */
  height?: number;
  /** A category: a round picture with its name below. */
  isSmall?: boolean;
}

/** A long word may be so much wider than its picture, on either side. */
const OVERHANG = 6;

/** A picture with its words, which opens the banner's first link. */
export const BannerTile = memo(function BannerTile({ banner, width, height, isSmall = false }: Props) {
  const { openLink } = usePage();
  const { imageUrl, bannerTitle, bannerTemplateData: template, linkTextList, urlLink } = banner;
  const isOver = template?.templateId.toLowerCase() === BannerTemplateType.BANNER_TEMPLATE;
  return (
    <View style={{ width }}>
      <Touchable
        activeOpacity={0.8}
        disabled={urlLink === ''}
        onPress={() => openLink(urlLink)}
        aria-label={template?.templateHeading.templateText || bannerTitle || linkTextList[0]}
        testID={`banner-${banner.name}`}
      >
        {imageUrl !== '' && (
          <ScaledImage
            uri={imageUrl}
            width={width}
            height={isSmall ? width : height}
            resizeMode="cover"
            style={isSmall ? { borderRadius: width / 2 } : styles.scene}
          />
        )}
        {template && !isOver && <BannerCaption template={template} />}
        {!template && bannerTitle !== '' && (
          <Text
            type="small"
            numberOfLines={2}
            style={[styles.name, isSmall && [styles.centred, { maxWidth: width + 2 * OVERHANG }]]}
          >
            {bannerTitle}
          </Text>
        )}
      </Touchable>
      {isOver && <BannerCaption template={template} isOver />}
    </View>
  );
});

const styles = createStyles(() => ({
  scene: { borderRadius: 8 },
  name: { paddingTop: 8 },
  centred: { textAlign: 'center', marginHorizontal: -OVERHANG },
}));
