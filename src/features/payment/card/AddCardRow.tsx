import { useLatest } from '@/components/base/useLatest';
import { Touchable } from '@/components/button/Touchable';
import { OnwardSign } from '@/components/list/OnwardSign';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import type { Checkout } from '../checkout/Checkout';
import type { TokenisedCard } from '../checkout/CheckoutServiceTypes';
import { paymentEvents } from '../paymentEvents';

interface Props {
  ways: Checkout['ways'];
  onCardAdded: (newCard: TokenisedCard, cvv: string) => void;
}

/** Leads to the page for a new card. */
export function AddCardRow({ ways, onCardAdded }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const latestOnCardAdded = useLatest(onCardAdded);
  const title = t('common:addANewCard');
  function openAddCardScreen(): void {
    paymentEvents.addCardPressed();
    navigation.navigate('addCardPaymentOptions', {
      ways,
      onCardAdded: (newCard: TokenisedCard, cvv: string) => latestOnCardAdded.current(newCard, cvv),
    });
  }
  return (
    <Touchable aria-label={title} onPress={openAddCardScreen} style={styles.row} testID="btnAddCard">
      <Text textType="medium" style={styles.title}>
        {title}
      </Text>
      <OnwardSign />
    </Touchable>
  );
}

const styles = createStyles(({ form }) => ({
  row: {
    ...form.choice,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 60,
    paddingHorizontal: 14,
  },
  title: { flex: 1 },
}));
