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
  /** Leaves out cash, for goods that their vendors send. */
  isWithoutCash?: boolean;
}

/** Logos of the accepted ways to pay. */
export function PaymentLogoStrip({ isWithoutCash = false }: Props) {
  const { t } = useTranslation();
  const remote = ConfigHelper.getPaymentLogo(isWithoutCash ? 'stripWithoutCash' : 'strip');
  const strip = isWithoutCash ? paymentLogoCollectionForDropship() : paymentLogoCollection();
  const source = remote ? { uri: remote } : strip;
  return source ? (
    <Picture
      source={source}
      resizeMode="contain"
      aria-label={t('checkOut:waysYouPay')}
      style={{
        width: getPaymentLogoWidth(remote ? undefined : strip),
        height: getPaymentLogoHeight(),
      }}
      testID="imgPaymentLogo"
    />
  ) : null;
}
