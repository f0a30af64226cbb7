import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  isVisible: boolean;
  /** The areas of the address and of the pin. */
  address: string;
  pin: string;
  actionTitle: string;
  onActionPress: () => void;
  onClose: () => void;
}

/** Asks about a pin outside its address. */
export function PinYourLocationModalView({
  isVisible,
  address,
  pin,
  actionTitle,
  onActionPress,
  onClose,
}: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={isVisible}
      onCloseModal={onClose}
      testID="pinQuestion"
      content={
        <View style={styles.content}>
          <Text role="heading" type="large" textType="bold">
            {t('myAccount:pinElsewhere')}
          </Text>
          <Text>{t('myAccount:pinElsewhereInfo', { address, pin })}</Text>
          <Button title={actionTitle} onPress={onActionPress} testIdButton="btnPinAction" />
          <Button type="ghost" title={t('common:close')} onPress={onClose} testIdButton="btnPinClose" />
        </View>
      }
    />
  );
}

const styles = createStyles(() => ({ content: { padding: 20, gap: 14 } }));
