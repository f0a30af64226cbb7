import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { SearchUtils } from '@/features/search/services/SearchUtils';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { GAActions } from '@/utils/AppConstants';
import { ProductWords, type WordGroup } from '../../components/ProductWords';
import type { PageFacts } from '../pageFacts';

/** What the shop says about it, and whose it is. */
export function Overview({ product, openLink }: PageFacts) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { summary, keyBenefits, groupedKeyBenefits, extraProductDetails, vendor } = product;
  const { dimensions } = extraProductDetails;
  const groups = [
    ...(groupedKeyBenefits as unknown as WordGroup[]),
    ...(dimensions ? [{ title: t('discovery:dimensions'), values: [dimensions] }] : []),
  ];

  function openSeller(): void {
    dispatch(RecommendationActions.sendABTestEvent({ eventName: ClickEvents.sellerNameClickOnPDP }));
    AnalyticsServiceHelper.trackGa4CustomEvent('MP_VendorName_Click_App', {
      event_category: 'Market Place Vendor App',
      event_action: GAActions.brandNameClicked,
      event_label: `${vendor.name}-${product.productCode}`,
    });
    openLink(SearchUtils.searchQueryForSeller(vendor.name));
  }
  const isSupplied = product.isConLoc || product.isDropShip;
  return (
    <View style={styles.block}>
      <ProductWords
        description={summary}
        highlights={groups.length > 0 ? [] : keyBenefits}
        groups={groups}
        onLinkPress={openLink}
      />
      {isSupplied && vendor.name !== '' && (
        <Text type="small" style={styles.quiet}>
          {t(product.isDropShip ? 'common:suppliedAndShippedBy' : 'common:suppliedBy')}{' '}
          <LinkText type="small" onPress={openSeller} style={styles.link} testID="btnVendor">
            {vendor.name}
          </LinkText>
        </Text>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  block: { gap: 12 },
  quiet: { color: colors.gray },
  link: { textDecorationLine: 'underline' },
}));
