import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { Images } from '@/theme/images/Images';
import { AlertHelper } from '../notice/AlertHelper';
import { Touchable } from './Touchable';
import { useBusyPress } from './useBusyPress';

interface Props {
  /** Rejects when the pass can't be shown. */
  addPass: () => Promise<void>;
  testID: string;
}

/** The phone's own button for its wallet. */
export function AddPassButton({ addPass, testID }: Props) {
  const { t } = useTranslation();
  const { isBusy, onPress } = useBusyPress(() =>
    addPass().catch(() => AlertHelper.error({ title: t('checkOut:passInvalid') })),
  );
  return (
    <Touchable aria-label={t('checkOut:addToWallet')} disabled={isBusy} onPress={onPress} testID={testID}>
      <Picture
        source={ConfigHelper.getLanguage() === 'ar' ? Images.appleWalletButtonAR : Images.appleWalletButton}
        resizeMode="contain"
        style={{ width: '100%', height: 44 }}
      />
    </Touchable>
  );
}
