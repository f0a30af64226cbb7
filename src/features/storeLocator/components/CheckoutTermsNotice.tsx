import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';

interface Props {
  /** Gets the address of the terms. */
  onPress: (termsUrl: string) => void;
  /** Fits the narrower section of click and collect. */
  isCNC?: boolean;
  /** Mentions the terms of the order itself. */
  isOrder?: boolean;
}

/** Terms that apply from the checkout on. */
export function CheckoutTermsNotice({ onPress, isCNC = false, isOrder = false }: Props) {
  const { t } = useTranslation();
  const words = t(
    isOrder
      ? 'checkOut:placeOrderTerms'
      : isHybris && isCNC
        ? 'checkOut:byContinuingToCheckoutYouAgreeToOurWithLineBreask'
        : 'checkOut:byContinuingToCheckoutYouAgreeToOur',
  );
  return (
    <Text type="small" style={styles.notice} testID="lblAgree">
      {`${words} `}
      <Text
        role="link"
        textType="bold"
        style={styles.link}
        onPress={() => onPress(ConfigHelper.getTermsAndConditionsUrl())}
        testID="lblTerms"
      >
        {t('checkOut:termsAndConditions')}
      </Text>
    </Text>
  );
}

const styles = createStyles(({ colors }) => ({
  notice: { color: colors.gray, textAlign: 'center', paddingHorizontal: 24, paddingVertical: 8 },
  link: { color: colors.primaryColor, textDecorationLine: 'underline' },
}));
