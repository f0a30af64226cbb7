import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { WebPagesModal } from '@/components/media/WebPagesModal';
import { Text } from '@/components/text/Text';
import { Card } from '@/components/wrappers/Card';
import { isCardMode, paymentModes, paymentPicture, providerPage } from '@/features/orders/waysToPay';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { AddCardForm } from '../card/AddCardForm';
import { CardPromotion } from '../card/CardPromotion';
import { ExpiredCards } from '../card/ExpiredCards';
import type { PayingCard } from '../checkout/Checkout';
import type { Payment } from '../checkout/usePayment';
import { type CardProps, CardTiles, schemesOf } from './CardTiles';
import { modeLine, modeName } from './modeLine';
import type { PaymentMode } from './offeredModes';
import { PaymentModeTile } from './PaymentModeTile';

interface Props extends CardProps {
  /** Nobody meets the courier, whom cash would be given to. */
  isLeftAtDoor: boolean;
  /** Shows only the chosen way at first. */
  isShort: boolean;
}

interface TileProps extends Props {
  mode: PaymentMode;
  onInfoPress: () => void;
}

/** Any way to pay but with a single card. */
function ModeTile({ mode, onInfoPress, checkout, payment, ...props }: TileProps) {
  const isSelected = payment.mode === mode.code;
  return (
    <PaymentModeTile
      title={modeName(mode)}
      subtitle={modeLine(mode, checkout)}
      isWarning={props.isLeftAtDoor && mode.code === paymentModes.COD}
      icon={paymentPicture(mode.code)}
      selected={isSelected}
      disabled={!mode.enabled}
      onPressPayment={() => !isSelected && payment.choose(mode.code)}
      onInfoPress={providerPage(mode.code, checkout.total) && onInfoPress}
      testID={`mode_${mode.code}`}
    >
      {mode.code === paymentModes.EMI && (
        <AddCardForm
          ref={props.form}
          schemes={schemesOf(checkout)}
          banks={checkout.emiBanks ?? []}
          onPlan={props.plans.onFormPlan}
          canBeSaved={false}
          isPaying={props.isPaying}
        />
      )}
    </PaymentModeTile>
  );
}

const isShown = ({ isExpired }: PayingCard): boolean => !isHybris || !isExpired;

/** Every way to pay, with each saved card as one of its own. */
export function PaymentOptionsView(props: Props) {
  const { t } = useTranslation();
  const { checkout, payment } = props;
  const [isOpen, setOpen] = useState(false);
  const [info, setInfo] = useState('');
  const choose: Payment['choose'] = (code, card) => {
    setOpen(false);
    return payment.choose(code, card);
  };
  const tile = { ...props, payment: { ...payment, choose } };
  const page = providerPage(info, checkout.total, checkout.modes.find(({ code }) => code === info)?.payments);
  const chosen = checkout.modes.filter(({ code }) => code === payment.mode);
  const isFolded = props.isShort && !isOpen && chosen.length > 0 && !payment.isTyping;
  const modes = isFolded ? chosen : checkout.modes;
  const cards = payment.cards.filter((card) => (isFolded ? card === payment.card : isShown(card)));
  // Saved cards are listed once, even where credit and debit cards are two ways to pay.
  const withCards = modes.find(({ code }) => isCardMode(code));
  return (
    <Card title={t('checkOut:chooseWay')} testID="paymentOptions">
      <CardPromotion />
      <View role="radiogroup" aria-label={t('checkOut:waysYouPay')} style={styles.tiles}>
        {modes.map((mode) =>
          isCardMode(mode.code) ? (
            <CardTiles
              key={mode.code}
              {...tile}
              mode={mode}
              cards={mode === withCards ? cards : []}
              isFolded={isFolded}
            />
          ) : (
            <ModeTile key={mode.code} {...tile} mode={mode} onInfoPress={() => setInfo(mode.code)} />
          ),
        )}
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
}));
