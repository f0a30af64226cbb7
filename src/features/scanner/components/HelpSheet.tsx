import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  isVisible: boolean;
  onClose: () => void;
}

/** Explains the two ways to find a product: scan its barcode or type it. */
export function HelpSheet({ isVisible, onClose }: Props) {
  const { t } = useTranslation();
  const ways = [
    [t('common:scanBarcode'), t('common:pointCamera')],
    [t('common:orEnterBarcode'), t('common:manualEnterBarCode')],
  ];
  return (
    <TitledSheet
      isVisible={isVisible}
      title={t('common:howToFindProduct')}
      onClose={onClose}
      testID="scannerHelp"
    >
      <Picture source={Images.findBarcode} resizeMode="contain" style={styles.picture} />
      {ways.map(([title, text]) => (
        <View key={title} style={styles.way}>
          <Text textType="bold">{title}</Text>
          <Text isQuiet>{text}</Text>
        </View>
      ))}
      <Button title={t('common:continue')} onPress={onClose} testIdButton="btnContinue" />
    </TitledSheet>
  );
}

const styles = createStyles(() => ({
  picture: { alignSelf: 'center', width: 160, height: 160 },
  way: { gap: 4 },
}));
