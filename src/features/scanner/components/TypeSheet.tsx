import { useState } from 'react';
import { Button } from '@/components/button/Button';
import { TextField } from '@/components/form/TextField';
import { BottomSheetModal } from '@/components/modal/BottomSheetModal';
import { SheetPage } from '@/components/modal/SheetPage';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  isVisible: boolean;
  onClose: () => void;
  onFindPress: (code: string) => void;
}

/** Lets the shopper type a code that the camera can't read. */
export function TypeSheet({ isVisible, onClose, onFindPress }: Props) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const name = t('common:barCodeNumber');
  return (
    <BottomSheetModal
      isModalVisible={isVisible}
      onCloseModal={onClose}
      testID="typeBarcode"
      content={
        <SheetPage title={name} text={t('common:barcodeText')} onClose={onClose}>
          <Picture source={Images.helpBarcode} resizeMode="contain" style={styles.picture} />
          <TextField
            value={code}
            onValueChange={setCode}
            inputType="number"
            label={name}
            placeholder={name}
            onSubmitEditing={() => onFindPress(code)}
            testID="txtBarcode"
          />
          <Button
            title={t('common:findProduct')}
            onPress={() => onFindPress(code)}
            testIdButton="btnFindProduct"
          />
        </SheetPage>
      }
    />
  );
}

const styles = createStyles(() => ({ picture: { alignSelf: 'center', width: 120, height: 120 } }));
