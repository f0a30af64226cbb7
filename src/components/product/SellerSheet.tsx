import { View } from 'react-native';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { useTranslation } from '@/i18n/useTranslation';
import type { Vendor } from '@/models/Vendor';
import { createStyles } from '@/theme/createStyles';
import { MarketPlaceInfoView } from './MarketPlaceInfoView';

interface Props {
  vendor: Vendor;
  conceptName: string;
  isOpen: boolean;
  onClose: () => void;
}

/** Explains purchases from another seller. */
export function SellerSheet({ vendor, conceptName, isOpen, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={isOpen}
      onCloseModal={onClose}
      aria-label={t('discovery:soldBy', { seller: vendor.name })}
      testID="sellerSheet"
      content={
        <View style={styles.sheet}>
          <MarketPlaceInfoView
            conceptName={conceptName}
            venderName={vendor.name}
            isDropShip={vendor.isDropShip}
          />
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({ sheet: { padding: layout.screenPadding } }));
