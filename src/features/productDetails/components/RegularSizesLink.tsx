import { LinkText } from '@/components/text/LinkText';
import { useTranslation } from '@/i18n/useTranslation';

/** Leads from plus sizes to the product with the regular ones. */
export function RegularSizesLink({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <LinkText style={{ textDecorationLine: 'underline' }} onPress={onPress} testID="txtRegularSizes">
      {t('discovery:regularSizes')}
    </LinkText>
  );
}
