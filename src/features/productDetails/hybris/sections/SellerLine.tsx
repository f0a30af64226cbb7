import { useState } from 'react';
import { View } from 'react-native';
import { SellerSheet } from '@/components/product/SellerSheet';
import { FontIcon } from '@/components/text/FontIcon';
import { LinkText } from '@/components/text/LinkText';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { useTranslation } from '@/i18n/useTranslation';
import { searchAddress } from '@/navigation/links/searchCriteria';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { ConceptUtils } from '@/utils/ConceptUtils';
import type { PageFacts } from '../pageFacts';

/** The seller, where it isn't the shop, with an explanation. */
export function SellerLine({ product, openLink }: Pick<PageFacts, 'product' | 'openLink'>) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const { vendor, isDropShip } = product;
  const isShown =
    ConfigHelper.isMarketPlaceEnabled() &&
    vendor.name !== '' &&
    (!vendor.isConLoc || ConfigHelper.isMarketplaceConlocMessageEnabled());
  if (!isShown) return null;

  function openSeller(): void {
    RecommendationsService.trackMonetateABTest(ClickEvents.sellerNameClickOnPDP);
    AnalyticsServiceHelper.trackGa4CustomEvent('MP_VendorName_Click_App', {
      event_category: 'Market Place Vendor App',
      event_action: 'brand_name_clicked',
      event_label: `${vendor.name}-${product.productCode}`,
    });
    openLink(searchAddress('vendorRef', vendor.name));
  }
  return (
    <>
      <View style={styles.row}>
        <Text testID="txtSeller">
          {t(isDropShip ? 'common:soldFullFilledBy' : 'common:soldBy')}{' '}
          <LinkText textType="bold" onPress={openSeller} style={styles.link} testID="btnVendor">
            {vendor.name}
          </LinkText>
        </Text>
        <FontIcon
          name="Info-circle"
          size={16}
          color={theme.colors.gray}
          aria-label={t('common:moreInformation')}
          onPress={() => setOpen(true)}
          testID="btnInstallmentContainer"
        />
      </View>
      <SellerSheet
        vendor={vendor}
        conceptName={ConceptUtils.getLocalizedConceptName()}
        isOpen={isOpen}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

const styles = createStyles(() => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  link: { textDecorationLine: 'underline' },
}));
