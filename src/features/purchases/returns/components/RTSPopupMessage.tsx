/*
 * Offers a shopper who wants to return something the choice between a store and a collection, with
 * the advantages of stores and a note on the refund. It keeps no state: the parent decides whether
 * it is visible and gets each press through a callback.
 */
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { Text } from '@/components/text/Text';
import { TickedList } from '@/components/text/TickedList';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';

/**
 * None of the callbacks hides the sheet by itself, so the parent has to set isVisible to false in
 * each of them.
 */
interface Props {
  isVisible: boolean;
  /**
   * Affects nothing but the text about the refund.
   */
  isCOD: boolean;
  onReturnOnlinePress: () => void;
  onReturnAtStorePress: () => void;
  onClosePress: () => void;
}

/**
 * Holds keys instead of texts, because translating needs the hook inside the component.
 */
const POINTS: TextKey[] = ['myAccount:rtsNoWaiting', 'myAccount:rtsAnyStore', 'myAccount:rtsExchange'];

/** The choice before a return: taking it to a store, or having it collected. */
export function RTSPopupMessage({
  isVisible,
  isCOD,
  onReturnOnlinePress,
  onReturnAtStorePress,
  onClosePress,
}: Props) {
  const { t } = useTranslation();
  // Matters for orders paid in cash only. With cash, the country 'kw' gets rtsKuwait and other
  // countries get rtsRefundOfCash; without cash, rtsRefund appears everywhere.
  const refundOfCash =
    ConfigHelper.getCountryCode() === 'kw' ? 'myAccount:rtsKuwait' : 'myAccount:rtsRefundOfCash';
  return (
    <TitledSheet
      isVisible={isVisible}
      title={t('myAccount:rtsTitle')}
      onClose={onClosePress}
      testID="returnToStore"
    >
      <Text>{t('myAccount:rtsText')}</Text>
      <TickedList texts={POINTS.map((point) => t(point))} />
      <View style={styles.box}>
        <Text type="small">{t(isCOD ? refundOfCash : 'myAccount:rtsRefund')}</Text>
      </View>
      <Text type="small" isQuiet>
        {t('myAccount:rtsOnlineOnly')}
      </Text>
      <Button
        title={t('myAccount:returnAtStore')}
        onPress={onReturnAtStorePress}
        testIdButton="btnReturnAtStore"
      />
      <Button
        type="ghost"
        title={t('myAccount:returnOnline')}
        onPress={onReturnOnlinePress}
        testIdButton="btnReturnOnline"
      />
    </TitledSheet>
  );
}

const styles = createStyles(({ colors }) => ({
  box: { gap: 6, padding: 14, borderRadius: 10, backgroundColor: colors.snow },
}));
