import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import {
  getPaymentLogoHeight,
  getPaymentLogoWidth,
  paymentLogoCollection,
  paymentLogoCollectionForDropship,
} from './logoStrip';

interface Props {
  /** For goods that their vendors send: they take no cash. */
  paymentModeImageWithoutCOD?: boolean;
}

/** What one can pay with here, as a row of marks. */
export function PaymentLogoStrip({ paymentModeImageWithoutCOD = false }: Props) {
  const { t } = useTranslation();
  const remote = ConfigHelper.getPaymentLogo(paymentModeImageWithoutCOD ? 'stripWithoutCash' : 'strip');
  const own = paymentModeImageWithoutCOD ? paymentLogoCollectionForDropship() : paymentLogoCollection();
  const source = remote ? { uri: remote } : own;
  return source ? (
    <Picture
      source={source}
      resizeMode="contain"
      aria-label={t('checkOut:waysYouPay')}
      style={{ width: getPaymentLogoWidth(remote ? undefined : own), height: getPaymentLogoHeight() }}
      testID="imgPaymentLogo"
    />
  ) : null;
}
