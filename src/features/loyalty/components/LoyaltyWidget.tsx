import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { phoneText } from '@/features/address/book/addressText';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { GuestValues } from '@/features/signIn/finishAuthJourney';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { pointsValues } from '@/utils/pointsValues';
import { useJoin } from '../hooks/useJoin';
import { useMembership } from '../hooks/useMembership';
import { useNotMine } from '../hooks/useNotMine';
import { type WidgetOrigin, widgetDetails, widgetState } from '../services/widgetDetails';
import { PointsCard } from './PointsCard';
import { PointsOwner } from './PointsOwner';

interface Props {
  origin: WidgetOrigin;
  /** Points that the order earns. */
  points: number;
  /** The order is sent from another country, which the widget mentions. */
  isCrossBorderTransaction?: boolean;
  /** Praise for a purchase that counts for the member's tier. */
  praise?: string;
  /** The number of a guest's order has a membership. */
  isGuestMember?: boolean;
  /** Known from a guest's order, for a new account. */
  guestValues?: GuestValues;
}

/** Points of an order, with a button to join for shoppers who are no members. Hidden when the order earns none. */
export function LoyaltyWidget({
  origin,
  points,
  isCrossBorderTransaction = false,
  praise,
  isGuestMember = false,
  guestValues,
}: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { isSignedIn, loyalty } = useMembership();
  const number = useSelector(UserSelector.getUserMobileNumber) || (loyalty?.mobileNumber ?? '');
  const { isBusy, join } = useJoin();
  const [isNotMine, refuse] = useNotMine();
  const hasNumber = number !== '';
  const state = widgetState(loyalty, { origin, isSignedIn, isGuestMember, hasNumber, isNotMine });
  const details = widgetDetails(state, origin);

  if (!details || points <= 0) return null;
  const pressButton = () => {
    if (state === 'link' || state === 'create') join(state);
    else navigateToLoyaltyScreen(navigation, guestValues);
  };
  const values = { ...pointsValues(points), number: phoneText({ phoneNumber: number }) };
  return (
    <PointsCard style={isCrossBorderTransaction && styles.framed} testID="viewContainer">
      <Text textType="bold" testID="lblTitleTxt">
        {praise && state === 'linked' ? praise : t(details.title, values)}
      </Text>
      <Text type="small" isQuiet>
        {praise && state === 'linked' && `${t(details.title, values)}. `}
        {t(details.text, values)}
      </Text>
      {origin === 'orderConfirmation' && state !== 'link' && <PointsOwner />}
      {isCrossBorderTransaction && (
        <Text type="small" testID="txtCrossBorderPoints">
          {t('checkOut:cross_border_text_thanku_page')}
        </Text>
      )}
      {details.button && (
        <Button
          type="link"
          size="small"
          title={t(details.button)}
          isBusy={isBusy}
          onPress={pressButton}
          containerStyle={styles.button}
          testIdButton="btn1TestId"
        />
      )}
      {state === 'link' && (
        <Button
          type="link"
          size="small"
          title={t('checkOut:ovantiWidgetNotMyAccBtnText')}
          disabled={isBusy}
          onPress={refuse}
          containerStyle={styles.button}
          testIdButton="btn2TestId"
          testIdTitle="btn2TestIdTitle"
        />
      )}
    </PointsCard>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  framed: {
    marginHorizontal: layout.screenPadding,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.lightGray,
  },
  button: { alignSelf: 'flex-start', paddingHorizontal: 0 },
}));
