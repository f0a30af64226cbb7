import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { TextField } from '@/components/form/TextField';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { ProductService } from '@/features/product/services/ProductService';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Logger } from '@/utils/Logger';

interface Props {
  productId: string;
  /** The signed-in shopper's address. */
  email?: string;
}

const LOOKS_LIKE_EMAIL = /^\S+@\S+\.\S+$/;

/** Takes the address to which the shop writes once a product is back. */
export function NotifyMe({ productId, email = '' }: Props) {
  const { t } = useTranslation();
  const [address, setAddress] = useState(email);
  const [isBusy, setBusy] = useState(false);
  const [isDone, setDone] = useState(false);

  const submit = async () => {
    setBusy(true);
    try {
      await ProductService.setOutOfStockNotify({ productId, notifyEmail: address.trim() });
      setDone(true);
    } catch (error) {
      Logger.warn('The wish to be notified was not taken', error);
      AlertHelper.error({ message: t('common:genericError') });
    } finally {
      setBusy(false);
    }
  };

  return (
    <View style={styles.card} testID="notifyMe">
      <Text textType="bold">{t('discovery:notifyMeTitle')}</Text>
      {isDone ? (
        <Text role="status">{t('discovery:notifyMeDone', { email: address.trim() })}</Text>
      ) : (
        <>
          <TextField
            value={address}
            onValueChange={setAddress}
            label={t('discovery:yourEmail')}
            keyboardType="email-address"
            autoCapitalize="none"
            autoComplete="email"
          />
          <Button
            title={t('discovery:notifyMe')}
            viewClassName="checkout:ctaButton"
            disabled={!LOOKS_LIKE_EMAIL.test(address.trim())}
            isBusy={isBusy}
            onPress={submit}
            testIdButton="btnNotifyMe"
          />
        </>
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  card: { gap: 12, padding: 16, borderRadius: 8, backgroundColor: colors.snow },
}));
