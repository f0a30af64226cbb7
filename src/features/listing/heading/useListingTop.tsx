import { useMemo } from 'react';
import { HtmlText } from '@/components/html/HtmlText';
import type { CountdownTimer } from '@/components/media/useCountdown';
import type { SellerInfo } from '@/features/search/models/AlgoliaCategoryResponse';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { CategoryContent } from '../components/CategoryContent';
import { ListingRail } from '../components/ListingRail';
import type { ListingRailProps } from '../components/ListingRailProps';
import { useCategoryContent } from '../hooks/useCategoryContent';
import { openListingLink } from '../openListingLink';
import { useContentTiles } from '../tiles/useContentTiles';
import { ListingStrips } from './ListingStrips';
import { sellerBannerOf } from './sellerBanner';

interface Settings extends ListingRailProps {
  navigation: AppNavigation;
  timer?: CountdownTimer;
  flashSaleTitle?: string;
  hasFastDelivery: boolean;
  sellerInfo?: SellerInfo;
  /** The merchandisers' words about the category. */
  description?: string;
}

/** Everything above a listing's products, and the editors' tiles between them. */
export function useListingTop(settings: Settings) {
  const {
    category,
    query,
    active,
    facts,
    onAnswer,
    navigation,
    timer,
    flashSaleTitle,
    hasFastDelivery,
    description,
  } = settings;
  const { categoryCmsData: page, isLoading } = useCategoryContent(category, active);
  const banner = sellerBannerOf(settings.sellerInfo, active);
  // Memoised, so that scrolling doesn't render the list again.
  const top = useMemo(
    () => (
      <>
        {description && (
          <HtmlText
            value={description}
            style={styles.description}
            textStyle={styles.words}
            onLinkPress={(url) => openListingLink(url, navigation, 'replace')}
            testID="categoryDescription"
          />
        )}
        <ListingStrips
          flashSaleTitle={flashSaleTitle}
          timer={timer}
          hasFastDelivery={hasFastDelivery}
          onLinkPress={(url) => openListingLink(url, navigation, 'replace')}
        />
        {banner !== '' && (
          <Picture source={banner} resizeMode="contain" style={styles.banner} testID="sellerBanner" />
        )}
        {(page || isLoading) && <CategoryContent page={page} navigation={navigation} pageInfoGa4={facts} />}
        <ListingRail category={category} query={query} active={active} facts={facts} onAnswer={onAnswer} />
      </>
    ),
    [
      page,
      banner,
      isLoading,
      navigation,
      facts,
      timer,
      flashSaleTitle,
      hasFastDelivery,
      description,
      category,
      query,
      active,
      onAnswer,
    ],
  );
  return { top, contentTiles: useContentTiles(page, navigation, facts) };
}

const styles = createStyles(({ colors, layout }) => ({
  description: { paddingHorizontal: layout.screenPadding, paddingBottom: 12 },
  words: { color: colors.gray },
  banner: { width: '100%', aspectRatio: 5 / 2, marginBottom: 12 },
}));
