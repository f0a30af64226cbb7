import { useState } from 'react';
import { View } from 'react-native';
import { z } from 'zod';
import { Button } from '@/components/button/Button';
import { FormButton } from '@/components/form/FormButton';
import { FormField } from '@/components/form/FormField';
import { FormTextInput } from '@/components/form/FormTextInput';
import { FormUtils } from '@/components/form/FormUtils';
import { useFormProps } from '@/components/form/useFormProps';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { Unrecorded } from '@/components/wrappers/Unrecorded';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Tender, TenderKinds } from '@/features/cart/models/Tender';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { cardNumber } from '@/utils/cardNumber';
import { priceText } from '@/utils/priceText';
import { CheckoutService } from '../checkout/CheckoutService';
import { paymentEvents } from '../paymentEvents';

interface Props {
  giftCards: readonly Tender[];
  /** True while something is left to pay. */
  isVisible: boolean;
  /** Resolves with the error text, or an empty one. */
  awaitChange: (change: Promise<void>, kinds: TenderKinds) => Promise<string>;
  /** Called after each attempt, successful or not. */
  onAttempt: () => void;
}

/** Cards of the Gulf are longer than others, and have a shorter PIN. */
const getGiftCardLengths = () =>
  ConfigHelper.getGiftCardNumberLength() === 16 ? { number: 16, pin: 6 } : { number: 24, pin: 4 };

const createGiftCardSchema = () => {
  const { number, pin } = getGiftCardLengths();
  return z.object({
    cardNumber: z
      .string()
      .refine(
        (text) => cardNumber.digitsOf(text).length === number,
        I18nService.t('checkOut:validateGiftCardNumber'),
      ),
    pin: z.string().refine((text) => text.length === pin, I18nService.t('checkOut:validateGiftCardPin')),
  });
};

function RedemptionForm({
  awaitChange,
  onAttempt,
  onDone,
}: Omit<Props, 'giftCards' | 'isVisible'> & { onDone: () => void }) {
  const { t } = useTranslation();
  const { number, pin } = getGiftCardLengths();
  const form = useFormProps({
    initialValues: { cardNumber: '', pin: '' },
    validate: FormUtils.validate(createGiftCardSchema),
    async onSubmit(values, formProps) {
      const failure = await awaitChange(
        CheckoutService.addGiftCard(cardNumber.digitsOf(values.cardNumber), values.pin),
        ['giftCard'],
      );
      paymentEvents.giftCardTried(!failure);
      onAttempt();
      // Each attempt needs the PIN again. The shopper may already have typed it.
      if (formProps.values.pin === values.pin) formProps.resetForm({ ...formProps.values, pin: '' });
      if (failure) formProps.setFieldError('root', failure);
      else onDone();
    },
  });
  return (
    <Unrecorded testID="giftCardForm">
      <FormField label={t('checkOut:giftCardNumber')}>
        <FormTextInput
          formProps={form}
          name="cardNumber"
          placeholder={t('checkOut:giftCardPlaceholder', {
            'number-length': ConfigHelper.getGiftCardNumberLength(),
          })}
          inputType="grouped-number"
          maxLength={number + number / 4 - 1}
          testID="txtGiftCardNumber"
        />
      </FormField>
      <FormField label={t('checkOut:giftCardPin')}>
        <FormTextInput
          formProps={form}
          name="pin"
          inputType="number"
          secureTextEntry
          maxLength={pin}
          testID="txtGiftCardPin"
        />
      </FormField>
      <FormButton formProps={form} type="ghost" title={t('common:apply')} testIdButton="btnApplyGiftCard" />
    </Unrecorded>
  );
}

/** Gift cards that pay a part of the order, or all of it. */
export function GiftCardRedemptionView({ giftCards, isVisible, awaitChange, onAttempt }: Props) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);

  async function removeGiftCard({ id = '' }: Tender): Promise<void> {
    const failure = await awaitChange(CheckoutService.removeGiftCard(id), ['giftCard']);
    if (failure) AlertHelper.error({ message: failure });
  }

  return (
    <View style={styles.area}>
      {giftCards.map((card) => (
        <View key={card.id} style={styles.row} testID="appliedGiftCard">
          <FontIcon name="tick" size={18} style={styles.good} />
          <View style={styles.words}>
            <Text>{t('checkOut:endingIn', { card: (card.name ?? '').slice(-4) })}</Text>
            <Text type="small" style={styles.good}>
              {t('checkOut:appliedGiftCardAmountMessage', { amount: priceText(card.amount) })}
            </Text>
          </View>
          <Button
            type="link"
            title={t('common:remove')}
            aria-label={t('checkOut:giftCardRemoved')}
            onPress={() => removeGiftCard(card)}
            testIdButton="btnRemoveGiftCard"
          />
        </View>
      ))}
      {(isVisible || isOpen) && (
        <View style={styles.row}>
          <Picture source={Images.giftCardLogo} resizeMode="contain" style={styles.picture} />
          <Text style={styles.words}>
            {t(giftCards.length > 0 ? 'checkOut:haveAnotherGiftCard' : 'checkOut:haveGiftCard')}
          </Text>
          <Button
            type="link"
            title={t(isOpen ? 'common:cancel' : 'checkOut:useItHere')}
            onPress={() => setOpen(!isOpen)}
            testIdButton="btnUseGiftCard"
          />
        </View>
      )}
      {isOpen && (
        <RedemptionForm awaitChange={awaitChange} onAttempt={onAttempt} onDone={() => setOpen(false)} />
      )}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  area: { gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  good: { color: colors.green },
  // Same width as the icons of the rows above.
  picture: { width: 32, height: 28 },
}));
