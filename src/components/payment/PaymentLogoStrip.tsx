import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { theme } from '@/theme/theme';
import { paymentStrip } from './logoStrip';

const HEIGHT = 28;
/** Width of a remote picture, whose size is unknown. */
const USUAL_WIDTH = 300;

interface Props {
  /** Leaves out cash, for goods that their vendors send. */
  isWithoutCash?: boolean;
}

/** Logos of the accepted ways to pay. */
export function PaymentLogoStrip({ isWithoutCash = false }: Props) {
  const { t } = useTranslation();
  const remote = ConfigHelper.getPaymentLogo(isWithoutCash ? 'stripWithoutCash' : 'strip');
  const strip = paymentStrip(isWithoutCash);
  const width = remote ? USUAL_WIDTH : (strip.width / strip.height) * HEIGHT;
  return (
    <Picture
      source={remote ? { uri: remote } : strip}
      resizeMode="contain"
      aria-label={t('checkOut:waysYouPay')}
      style={{ width: Math.min(theme.viewport.width - 32, width), height: HEIGHT }}
      testID="imgPaymentLogo"
    />
  );
}
