import { useState } from 'react';
import { Touchable } from '@/components/button/Touchable';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Card } from '@/components/wrappers/Card';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { WalletPass } from '@/platform/WalletPass';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import type { Confirmation } from '../Confirmation';

/** Puts the order into the phone's wallet, once. */
export function WalletPassButton({ order }: Confirmation) {
  const { t } = useTranslation();
  const [isBusy, setBusy] = useState(false);
  const [isAdded, setAdded] = useState(false);
  if (isAdded) return null;

  async function addPass(): Promise<void> {
    setBusy(true);
    try {
      setAdded(await WalletPass.add(order.applePassUrl));
    } catch {
      AlertHelper.error({ title: t('checkOut:passInvalid') });
    } finally {
      setBusy(false);
    }
  }
  return (
    <Card testID="walletPass">
      <Touchable
        role="button"
        aria-label={t('checkOut:addToWallet')}
        disabled={isBusy}
        onPress={addPass}
        testID="btnWalletPass"
      >
        <Picture
          source={I18nService.locale === 'ar' ? Images.appleWalletButtonAR : Images.appleWalletButton}
          resizeMode="contain"
          style={styles.button}
        />
      </Touchable>
    </Card>
  );
}

const styles = createStyles(() => ({ button: { width: '100%', height: 44 } }));
