import { type Ref, useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { WebPagesModal } from '@/components/media/WebPagesModal';
import { EmiPlansView } from '@/components/payment/EmiPlansView';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isCardMode, paymentModes, paymentPicture, providerPage } from '@/features/orders/waysToPay';
import { apart } from '@/i18n/apart';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { cardNumber } from '@/utils/cardNumber';
import { displayAmount } from '@/utils/money';
import { AddCardForm, type AddCardFormHandle } from '../card/AddCardForm';
import { AddCardRow } from '../card/AddCardRow';
import { CardPromotion } from '../card/CardPromotion';
import { CvvField } from '../card/CvvField';
import type { LocalSchemes } from '../card/cardRules';
import { ExpiredCards } from '../card/ExpiredCards';
import type { Checkout, PayingCard } from '../checkout/Checkout';
import type { Payment } from '../checkout/usePayment';
import { modeLine, modeName } from './modeLine';
import type { PaymentMode } from './offeredModes';
import { PaymentModeTile } from './PaymentModeTile';
import type { usePlans } from './usePlans';

interface Props {
  checkout: Checkout;
  payment: Payment;
  form: Ref<AddCardFormHandle>;
  canSaveCards: boolean;
  isPaying: boolean;
  cvv: string;
  isCvvWrong: boolean;
  onCVVChanged: (cvv: string) => void;
  onCallBinPromotion: (bin: string, lastDigits: string) => void;
  /** Opens a page for one more card. */
  onAddCard: (mode: string, schemes: LocalSchemes) => void;
  /** Plans of the bank whose card is chosen or typed. */
  plans: ReturnType<typeof usePlans>;
  /** Nobody meets the courier, whom cash would be given to. */
  isLeftAtDoor: boolean;
  /** Shows only the chosen way at first. */
  isShort: boolean;
}

const { COD, EMI, KNET, OMANNET, BENEFIT, NAPS } = paymentModes;

/** The saving by a card's offer. Voltari shows it in per cent. */
function savingText({ cardSaving, cart }: Checkout): string {
  if (!isHybris && ConfigHelper.isConceptVoltari() && cart.subTotal.value > 0) {
    return I18nService.t('checkOut:cardPromoPercent', {
      value: Math.round((cardSaving / cart.subTotal.value) * 100),
    });
  }
  return I18nService.t('checkOut:cardPromoText', {
    currency: ConfigHelper.getLocalisedCurrencyCode(),
    value: displayAmount(cardSaving),
  });
}

const yearOf = (year: string): string => (ConfigHelper.isConceptVoltari() ? year : year.slice(-2));

/** Every way to pay, with each saved card as one of its own. */
export function PaymentOptionsView(props: Props) {
  const { checkout, payment, form, canSaveCards, isPaying, isShort } = props;
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const [info, setInfo] = useState('');
  const payments = checkout.modes.find(({ code }) => code === info)?.payments;
  const page = providerPage(info, checkout.total, payments);
  const { modes } = checkout;
  const choose: Payment['choose'] = (code, card) => {
    setOpen(false);
    return payment.choose(code, card);
  };
  // Credit and debit cards may be two ways to pay, which then decide the kind of card.
  const isKindKnown = modes.filter(({ code }) => isCardMode(code)).length > 1;
  const kindOf = (code: string) => (code === paymentModes.DEBIT_CARD ? 'DBCRD' : 'CRDC');
  const isOffered = (code: string) => modes.some((mode) => mode.code === code);
  const schemes = {
    isKnet: isOffered(KNET),
    isOmannet: isOffered(OMANNET),
    isBenefit: isOffered(BENEFIT),
    isNaps: isOffered(NAPS),
  };
  const saving =
    checkout.cardSaving > 0 ? (
      <Text type="small" style={styles.saving} testID="txtCardPromo">
        {savingText(checkout)}
      </Text>
    ) : null;

  const { plans, plan, choosePlan } = props.plans;
  const instalments = plans.length > 0 && (
    <EmiPlansView plans={plans} chosen={plan?.code ?? ''} onChoose={choosePlan} />
  );

  const cardTile = (mode: PaymentMode, card: PayingCard) => {
    const isSelected = payment.card?.id === card.id;
    const holder = isHybris || card.holder.length < 2 ? '' : ` · ${apart(card.holder)}`;
    const dates = { month: card.month.padStart(2, '0'), year: yearOf(card.year) };
    return (
      <PaymentModeTile
        key={card.id}
        title={t('checkOut:endingIn', { card: card.number.slice(-4) })}
        subtitle={t(card.isExpired ? 'checkOut:expiredOn' : 'checkOut:expires', dates) + holder}
        icon={paymentPicture(card.network)}
        selected={isSelected}
        disabled={card.isExpired}
        onPressPayment={() => !isSelected && choose(mode.code, card)}
        testID={`card_${card.number.slice(-4)}`}
      >
        {saving}
        {!card.isCodeTaken && (
          <CvvField
            value={props.cvv}
            length={card.network === 'amex' ? 4 : cardNumber.cvvLengthOf(card.number)}
            isWrong={props.isCvvWrong}
            onCVVChanged={props.onCVVChanged}
          />
        )}
        {instalments}
      </PaymentModeTile>
    );
  };

  const isShown = ({ isExpired }: PayingCard) => !isHybris || !isExpired;
  const cards = payment.cards.filter(isShown);

  const cardTiles = (mode: PaymentMode) => {
    const isSelected = payment.mode === mode.code && payment.isTyping;
    // Saved cards are listed once, even where credit and debit cards are two ways to pay.
    const own = mode === modes.find(({ code }) => isCardMode(code)) ? cards : [];
    const hasCards = own.length > 0;
    const tiles = own.map((card) => cardTile(mode, card));
    if (!isHybris && own.some(({ isExpired, isTyped }) => !isExpired && !isTyped)) {
      return [...tiles, <AddCardRow key="add" onPress={() => props.onAddCard(mode.code, schemes)} />];
    }
    return [
      ...tiles,
      <PaymentModeTile
        key={`new ${mode.code}`}
        title={hasCards ? t('checkOut:payWithAnotherCard') : modeName(mode)}
        subtitle={hasCards ? undefined : ConfigHelper.getPaymentOptionNames().desc}
        icon={paymentPicture(paymentModes.CREDIT_CARD)}
        selected={isSelected}
        disabled={!mode.enabled}
        onPressPayment={() => !isSelected && choose(mode.code)}
        testID={`mode_${mode.code}`}
      >
        {saving}
        <AddCardForm
          ref={form}
          schemes={schemes}
          kind={isKindKnown ? kindOf(mode.code) : undefined}
          canBeSaved={canSaveCards}
          isPaying={isPaying}
          onCallBinPromotion={props.onCallBinPromotion}
        />
        {instalments}
      </PaymentModeTile>,
    ];
  };

  const tileOf = (mode: PaymentMode) => (
    <PaymentModeTile
      key={mode.code}
      title={modeName(mode)}
      subtitle={modeLine(mode, checkout)}
      isWarning={props.isLeftAtDoor && mode.code === COD}
      icon={paymentPicture(mode.code)}
      selected={payment.mode === mode.code}
      disabled={!mode.enabled}
      onPressPayment={() => payment.mode !== mode.code && choose(mode.code)}
      onInfoPress={providerPage(mode.code, checkout.total) && (() => setInfo(mode.code))}
      testID={`mode_${mode.code}`}
    >
      {mode.code === EMI && (
        <AddCardForm
          ref={form}
          schemes={schemes}
          banks={checkout.emiBanks ?? []}
          onPlan={props.plans.onFormPlan}
          canBeSaved={false}
          isPaying={isPaying}
        />
      )}
    </PaymentModeTile>
  );

  const isFolded = isShort && !isOpen && isOffered(payment.mode) && !payment.isTyping;
  return (
    <Card title={t('checkOut:chooseWay')} testID="paymentOptions">
      <CardPromotion />
      <View role="radiogroup" aria-label={t('checkOut:waysYouPay')} style={styles.tiles}>
        {modes
          .filter(({ code }) => !isFolded || code === payment.mode)
          .flatMap((mode) => {
            if (!isCardMode(mode.code)) return [tileOf(mode)];
            return isFolded && payment.card ? [cardTile(mode, payment.card)] : cardTiles(mode);
          })}
      </View>
      <ExpiredCards cards={payment.cards.filter((card) => !isShown(card))} />
      {checkout.isFromAbroad && (
        <Text type="small" style={styles.quiet} testID="txtCrossBorder">
          {t('checkOut:crossBorderNotice')}
        </Text>
      )}
      {page && <WebPagesModal pages={[page]} isClosed={() => setInfo('')} />}
      {isFolded && (
        <Button
          type="link"
          title={t('checkOut:changePayment')}
          onPress={() => setOpen(true)}
          testIdButton="btnChangePayment"
        />
      )}
    </Card>
  );
}

const styles = createStyles(({ colors }) => ({
  tiles: { gap: 10 },
  quiet: { color: colors.gray },
  saving: { paddingHorizontal: 14, paddingBottom: 10, color: colors.green },
}));
