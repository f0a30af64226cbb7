/*
 * Presents the wallet as one of the refund options, built on the common tile. When the state is
 * 'open' it can be selected and shows its advantages; in the other states the tile is disabled and
 * gives the reason instead. Selection and state both come from the parent.
 */
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { ContactLink } from '../../components/ContactLink';
import type { WalletState } from '../walletRules';
import { RefundTile } from './RefundTile';

interface Props {
  state: WalletState;
  /**
   * Only adds the notice that the wallet must be activated first; the option can be selected
   * either way.
   */
  isOvantiPayUser: boolean;
  /**
   * Handed on whatever the state is. A disabled tile merely ignores presses, so clearing the
   * choice when the wallet stops being open is up to the parent.
   */
  isSelected: boolean;
  onSelect: () => void;
  onPressWhyOvantiPay: () => void;
}

/**
 * Leaving out 'open' makes the compiler demand a text for each other state, also for one added
 * later. The lookup below type-checks because its branch has already ruled out 'open'.
 */
const REASONS: Record<Exclude<WalletState, 'open'>, TextKey> = {
  'being created': 'checkOut:cipMessage',
  blocked: 'checkOut:ovantiNotAvailable',
  'not offered': 'checkOut:ovantiRefundGenericMsg',
};

/** The wallet as a refund destination, or the reason why it is unavailable. */
export function RefundDestinationOvantiPay({
  state,
  isOvantiPayUser,
  isSelected,
  onSelect,
  onPressWhyOvantiPay,
}: Props) {
  const { t } = useTranslation();
  const link = (title: TextKey, onPress: () => void) => (
    <Button type="link" size="small" title={t(title)} containerStyle={styles.link} onPress={onPress} />
  );
  // The tile places its children outside the part that gets disabled, so the help link of a
  // blocked wallet can still be pressed.
  return (
    <RefundTile
      title={t('ovantiPayWallet:ovantiPay')}
      logo={I18nService.isRTL ? Images.ovantiPayIconAR : Images.ovantiPayIconEN}
      tag={t('checkOut:recommended')}
      isSelected={isSelected}
      isDisabled={state !== 'open'}
      onSelect={onSelect}
      testID="refundDestinationOvantiPay"
    >
      {state === 'open' ? (
        <>
          <Text type="small" isQuiet>
            {t('checkOut:quickestRefundWay')}
          </Text>
          {!isOvantiPayUser && (
            <Text type="small" textType="bold">
              {t('checkOut:ovantiPayActivationReq')}
            </Text>
          )}
          {link('checkOut:whyOvantiPay', onPressWhyOvantiPay)}
        </>
      ) : (
        <>
          <Text type="small">{t(REASONS[state])}</Text>
          {state === 'blocked' && <ContactLink title={t('checkOut:needHelp')} testID="btnNeedHelp" />}
        </>
      )}
    </RefundTile>
  );
}

const styles = createStyles(() => ({
  link: { alignSelf: 'flex-start', paddingHorizontal: 0 },
}));
