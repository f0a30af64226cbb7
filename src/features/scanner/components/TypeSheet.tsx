import { useState } from 'react';
import { Button } from '@/components/button/Button';
import { TextField } from '@/components/form/TextField';
import { TitledSheet } from '@/components/modal/TitledSheet';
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
    <TitledSheet
      isVisible={isVisible}
      title={name}
      text={t('common:barcodeText')}
      onClose={onClose}
      testID="typeBarcode"
    >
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
    </TitledSheet>
  );
}

const styles = createStyles(() => ({ picture: { alignSelf: 'center', width: 120, height: 120 } }));
