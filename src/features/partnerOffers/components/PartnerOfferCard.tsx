import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { type PartnerOffer, redeemabilityStatus } from '../services/OffersServiceTypes';
import { MerchantPin } from './MerchantPin';

interface Props {
  offer: PartnerOffer;
  /** True once a branch is chosen, whose staff can enter the PIN. */
  hasOutlet: boolean;
  isChosen: boolean;
  onChoose: () => void;
  redeem: (pin: string) => Promise<boolean>;
  onRedeemed: () => void;
}

/** An offer that is open to the member's tier, with the button to redeem it. */
export function PartnerOfferCard({ offer, hasOutlet, isChosen, onChoose, redeem, onRedeemed }: Props) {
  const { t } = useTranslation();
  const { redeemed, redeemable } = redeemabilityStatus;
  // The partner refuses what can't be redeemed, even if it doesn't say so before.
  const { name, details, redeemability = redeemable, isJustRedeemed } = offer;
  // Some offers can be used again.
  const isOpen = isJustRedeemed ? redeemability > redeemable : redeemability >= redeemable;
  return (
    <View style={styles.card} testID="partnerOffer">
      <Text textType="bold">{name}</Text>
      <Text type="small" isQuiet>
        {details}
      </Text>
      {(redeemability === redeemed || isJustRedeemed) && (
        <Text textType="bold" style={styles.used} testID="txtRedeemed">
          {t('myAccount:offerRedeemed')}
        </Text>
      )}
      {isOpen &&
        hasOutlet &&
        (isChosen ? (
          <MerchantPin redeem={redeem} onRedeemed={onRedeemed} />
        ) : (
          <Button title={t('myAccount:redeemOffer')} onPress={onChoose} testIdButton="btnRedeem" />
        ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  card: { gap: 10, padding: 16, borderRadius: 12, borderWidth: 1, borderColor: colors.lightGray },
  used: { color: colors.emerald },
}));
