import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { AddressUtils } from '../AddressUtils';

interface Props {
  /** The field that is asked about. */
  about: string | undefined;
  onClose: () => void;
}

/** Where a shopper finds the number that a field asks for. */
export function LandmarkHelp({ about, onClose }: Props) {
  const { t } = useTranslation();
  const isShortAddress = about === 'shortNationalAddress';
  return (
    <BottomSheetModal
      isModalVisible={about !== undefined}
      onCloseModal={onClose}
      testID="modToolTipImageModal"
      content={
        <View style={styles.content}>
          <Text role="heading" type="medium" textType="bold">
            {t(isShortAddress ? 'myAccount:shortNationalAddress' : 'checkOut:makani')}
          </Text>
          <Picture source={AddressUtils.getToolTipImage()} style={styles.picture} />
          <Text>
            {t(isShortAddress ? 'myAccount:shortNationalAddressHelp' : 'myAccount:landmarkHelpText')}
          </Text>
          <Button title={t('common:close')} type="ghost" onPress={onClose} />
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({
  content: { padding: layout.screenPadding, gap: 16 },
  picture: { width: '100%', height: 180, borderRadius: 12 },
}));
