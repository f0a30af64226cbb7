import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import type { CartLine } from '@/features/cart/models/CartLine';
import { ShipmentItems } from '@/features/orders/components/ShipmentItems';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** The new destination. Nothing is asked without one. */
  place?: string;
  /** Articles with fast delivery to the present address. */
  entries: readonly CartLine[];
  onAnswer: (isAccepted: boolean) => void;
}

/** Asks before a change of the address: the new area may be out of reach for the store that delivers within hours. */
export function AddressChangeModal({ place, entries, onAnswer }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={place !== undefined}
      onCloseModal={() => onAnswer(false)}
      testID="addressChange"
      content={
        <View style={styles.content}>
          <Text role="heading" type="medium" textType="bold">
            {t('checkOut:addressChangeMsg')}
          </Text>
          <Text isQuiet>{t('checkOut:ffsProductsNotAvailableMsg')}</Text>
          <ShipmentItems entries={entries} />
          <Button
            title={`${t('checkOut:continueWith')} ${place ?? ''}`}
            onPress={() => onAnswer(true)}
            testIdButton="btnTakeNewAddress"
          />
          <Button
            type="ghost"
            title={t('checkOut:DontChangeAddress')}
            onPress={() => onAnswer(false)}
            testIdButton="btnKeepAddress"
          />
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({
  content: { gap: 14, paddingHorizontal: layout.screenPadding, paddingTop: 8 },
}));
