import { useState } from 'react';
import { View } from 'react-native';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import type { ProductDetail } from '@/models/ProductDetail';
import { createStyles } from '@/theme/createStyles';
import { TextWithToolTip } from '../../components/share/TextWithToolTip';

/** Who sells it, where that is somebody else, and what that means. */
export function SellerLine({ product }: { product: ProductDetail }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const { vendor, isDropShip } = product;
  const isTold =
    ConfigHelper.isMarketPlaceEnabled() &&
    vendor.name !== '' &&
    (!vendor.isConLoc || ConfigHelper.isMarketplaceConlocMessageEnabled());
  if (!isTold) return null;
  return (
    <>
      <TextWithToolTip
        content={
          <Text testID="txtSeller">
            {t(isDropShip ? 'common:soldFullFilledBy' : 'common:soldBy')}{' '}
            <Text textType="bold">{vendor.name}</Text>
          </Text>
        }
        forItem={product}
        onPress={() => setOpen(true)}
      />
      <BottomSheetModal
        isModalVisible={isOpen}
        onCloseModal={() => setOpen(false)}
        aria-label={t('discovery:aboutSellers')}
        testID="sellerSheet"
        content={
          <View style={styles.sheet}>
            <Text role="heading" type="medium" textType="bold">
              {t('discovery:aboutSellers')}
            </Text>
            <Text>{t('discovery:aboutSellersText', { seller: vendor.name })}</Text>
            <Text>{t(isDropShip ? 'discovery:sellerSends' : 'discovery:weSend')}</Text>
          </View>
        }
      />
    </>
  );
}

const styles = createStyles(({ layout }) => ({
  sheet: { gap: 12, paddingHorizontal: layout.screenPadding, paddingVertical: 16 },
}));
