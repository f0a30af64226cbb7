import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { z } from 'zod';
import { FormButton } from '@/components/form/FormButton';
import { FormUtils } from '@/components/form/FormUtils';
import type { Option } from '@/components/form/Option';
import {
  type GiftCardRecipient,
  GiftCardRecipientForm,
  giftCardRecipientRules,
} from '@/components/form/shopper/GiftCardRecipientForm';
import { useFormProps } from '@/components/form/useFormProps';
import { ErrorRetryView } from '@/components/state/ErrorRetryView';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { isHybris } from '@/root';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import { useSignInOffer } from '../hooks/useSignInOffer';
import type { GiftCardEntry } from '../models/GiftCardCart';
import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { openGiftCardList } from '../openGiftCardList';
import { loadAmounts } from '../services/loadAmounts';
import { GiftCardActions, type NewGiftCard } from '../state/GiftCardActions';
import { DesignPicker } from './DesignPicker';
import { FormPriceSelector } from './FormPriceSelector';
import { GiftCardCashbackPromotionBanner } from './GiftCardCashback';
import { GiftCardStages } from './GiftCardStages';
import { GiftCardSummaryView } from './GiftCardSummaryView';

interface Values extends GiftCardRecipient {
  design: string;
  /** The option's value is the product code of the card in that amount. */
  amount?: Option;
}

interface Props {
  product: GiftCardProductDetail;
  /** The card that is changed; without it another one is added. */
  entry?: GiftCardEntry;
  /** The amount to begin with. */
  worth?: number;
}

/** Design, amount, recipient and message of one gift card. */
export function GiftCardForm({ product, entry, worth: initialWorth }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const offerSignIn = useSignInOffer(navigation);
  const [design, setDesign] = useState(entry?.skinCode || product.egiftCardSkinCode);
  const { data: amounts, error, reload } = usePageData(() => loadAmounts(product, design), design);
  /** The chosen amount stays when the shopper changes the design. */
  const worth = useRef(entry?.basePrice.value ?? initialWorth);

  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  const saveCard = (data: NewGiftCard) => {
    dispatch(GiftCardActions.productChosen(product));
    return dispatchAndWait((callback) =>
      entry
        ? GiftCardActions.updateGiftCard({ cartEntryNumber: entry.cartEntryNumber, data, callback })
        : GiftCardActions.addGiftCard({ data, callback }),
    );
  };

  const form = useFormProps<Values>({
    initialValues: {
      design,
      amount: undefined,
      fullName: entry?.recipientName ?? '',
      email: entry?.recipientEmail ?? '',
      note: entry?.message ?? '',
    },
    validate: FormUtils.validate(() =>
      z.object({
        amount: z.custom<Option>(Boolean, t('giftCard:amountMissing')),
        ...giftCardRecipientRules(),
      }),
    ),
    async onSubmit({ design: skinCode, amount, fullName, email, note }, formProps) {
      await offerSignIn();
      const { status, message } = await saveCard({
        productCode: String(amount!.value),
        skinCode,
        recipientName: fullName.trim(),
        recipientEmail: email,
        message: note.trim(),
      });
      // The shopper may have left the form.
      if (!isMounted.current) return;
      if (status) openGiftCardList(navigation);
      else formProps.setFieldError('root', message || t('common:genericError'));
    },
  });

  // Each design has codes of its own for the same amounts.
  useEffect(() => {
    const sameAmount = amounts?.find(({ denomination }) => denomination.value === worth.current);
    if (sameAmount?.productCode !== form.values.amount?.value)
      form.setFieldValue('amount', sameAmount?.toDropdownOption);
  }, [amounts, form]);

  return (
    <AboveKeyboard>
      <ScrollView contentContainerStyle={styles.cards} keyboardShouldPersistTaps="handled">
        <GiftCardStages at="card" />
        <Card>
          <DesignPicker
            designs={product.designs}
            selected={design}
            onSelect={(code) => {
              setDesign(code);
              form.setFieldValue('design', code);
            }}
          />
          {error ? (
            <ErrorRetryView text={error} onPress={reload} />
          ) : (
            <View style={styles.amounts}>
              <FormPriceSelector
                formProps={form}
                name="amount"
                title={
                  isHybris
                    ? t('giftCard:amountIn', { currency: ConfigHelper.getLocalisedCurrencyCode() })
                    : t('discovery:cardValue')
                }
                options={(amounts ?? []).map(({ toDropdownOption }) => toDropdownOption)}
                onChange={({ value }) => {
                  worth.current = amounts?.find(
                    ({ productCode }) => productCode === value,
                  )?.denomination.value;
                }}
              />
            </View>
          )}
        </Card>
        <Card>
          <GiftCardRecipientForm formProps={form} />
        </Card>
        <Card>
          <GiftCardCashbackPromotionBanner
            promotions={product.potentialPromotions.map(({ description, title }) => description || title)}
          />
          <GiftCardSummaryView product={product} />
        </Card>
      </ScrollView>
      <View style={styles.foot}>
        <FormButton
          formProps={form}
          title={t(entry ? 'giftCard:saveGiftCard' : 'giftCard:addGiftCard')}
          disabled={!amounts}
          testIdButton="btnSaveGiftCard"
        />
      </View>
    </AboveKeyboard>
  );
}

const styles = createStyles(({ foot }) => ({
  cards: { gap: 8, paddingBottom: 16 },
  // Keeps the height while the amounts load.
  amounts: { minHeight: 74 },
  foot,
}));
