import { View } from 'react-native';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Button } from '../button/Button';
import { BottomSheetModal } from '../modal/BottomSheetModal';
import { Text } from '../text/Text';

interface Props {
  shouldShowInfoModal: boolean;
  onCloseModal: () => void;
}

/** Explains why an order arrives in several parcels. */
export function MultipleShipmentInfoModalView({ shouldShowInfoModal, onCloseModal }: Props) {
  const { t } = useTranslation();
  return (
    <BottomSheetModal
      isModalVisible={shouldShowInfoModal}
      onCloseModal={onCloseModal}
      content={
        <View style={styles.content}>
          <View style={styles.heading}>
            <Text
              role="heading"
              type="medium"
              textType="bold"
              style={styles.title}
              testID="txtMultipleShipmentInfoTitle"
            >
              {t('common:multipleShipmentPopupHeadingText')}
            </Text>
            <Button
              type="link"
              title={t('common:close')}
              onPress={onCloseModal}
              testIdTitle="txtAddressDefault"
              testIdButton="btnCloseVenderModel"
            />
          </View>
          <Text textType="bold" testID="txtDescription">
            {t('common:multipleShipmentPopupQText')}
          </Text>
          <Text testID="txtDescription">{t('common:multipleShipmentPopupText')}</Text>
        </View>
      }
    />
  );
}

const styles = createStyles(({ layout }) => ({
  content: { padding: layout.screenPadding, gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { flex: 1 },
}));
