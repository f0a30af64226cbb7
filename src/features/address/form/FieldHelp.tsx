import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  about: string;
  isOpen: boolean;
  onClose: () => void;
}

/** Explains where to find the number that a field asks for. */
export function FieldHelp({ about, isOpen, onClose }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const isShortAddress = about === 'shortNationalAddress';
  const learnMore = () => {
    onClose();
    navigation.navigate('ksaLearnMoreSNA');
  };
  return (
    <BottomSheetModal
      isModalVisible={isOpen}
      onCloseModal={onClose}
      testID="modToolTipImageModal"
      content={
        <View style={styles.content}>
          <Text role="heading" type="medium" textType="bold">
            {t(isShortAddress ? 'myAccount:shortNationalAddress' : 'checkOut:makani')}
          </Text>
          {!isShortAddress && (
            <View style={styles.street} aria-hidden>
              <Picture source={Images.maps_bg} style={styles.picture} />
              <View style={styles.sign}>
                <Text textType="bold">{t('checkOut:makani')}</Text>
                <Text type="large" textType="bold">
                  {'\u206612345 67890\u2069'}
                </Text>
              </View>
            </View>
          )}
          <Text>
            {t(isShortAddress ? 'myAccount:shortNationalAddressDetails' : 'myAccount:landmarkHelpText')}
          </Text>
          {isShortAddress && ConfigHelper.getShortNationalAddressLearnMoreLink() !== '' && (
            <Button
              type="link"
              title={t('myAccount:shortNationalAddressLearnMore')}
              onPress={learnMore}
              testIdButton="btnLearnMoreSNA"
            />
          )}
          <Button title={t('common:close')} type="ghost" onPress={onClose} />
        </View>
      }
    />
  );
}

const styles = createStyles(({ colors, layout }) => ({
  content: { padding: layout.screenPadding, gap: 16 },
  street: { alignItems: 'center', justifyContent: 'center', borderRadius: 12, overflow: 'hidden' },
  picture: { width: '100%', height: 180 },
  sign: {
    position: 'absolute',
    alignItems: 'center',
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderWidth: 2,
    borderRadius: 8,
    borderColor: colors.jaguar,
    backgroundColor: colors.white,
  },
}));
