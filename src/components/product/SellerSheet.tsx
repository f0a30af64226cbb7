import { View } from 'react-native';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import type { Vendor } from '@/models/Vendor';
import { createStyles } from '@/theme/createStyles';

interface Props {
  vendor: Vendor;
  conceptName: string;
  isOpen: boolean;
  onClose: () => void;
}

/** Explains purchases from another seller, which may also send the item itself. */
export function SellerSheet({ vendor: { name, isDropShip }, conceptName, isOpen, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={isOpen}
      onCloseModal={onClose}
      aria-label={t('discovery:soldBy', { seller: name })}
      testID="sellerSheet"
      content={
        <View style={styles.sheet}>
          <Text type="medium">
            {t(isDropShip ? 'common:itemSoldFullFilledBy' : 'common:itemSoldBy')}
            <Text textType="bold" testID="txtSoldBy">
              {name}
            </Text>
          </Text>
          <Text isQuiet testID="txtDescription">
            {isDropShip
              ? t('common:marketPlaceDropShipInfoDescription', { conceptName })
              : t('common:marketPlaceInfoDescription', { venderName: name, conceptName })}
          </Text>
          <Text isQuiet testID="txtDescription">
            {t(
              isDropShip
                ? 'common:marketPlaceDropShipInfoDescription2'
                : 'common:marketPlaceInfoDescription2',
            )}
          </Text>
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({
  sheet: { gap: 8, padding: layout.screenPadding },
}));
