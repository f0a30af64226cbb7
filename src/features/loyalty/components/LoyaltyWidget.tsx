import { useEffect, useMemo, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Text } from '@/components/text/Text';
import { phoneText } from '@/features/address/addressText';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { messageOf } from '@/store/request';
import { visitNow } from '@/store/visit';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { pointsValues } from '@/utils/pointsValues';
import { singleFlight } from '@/utils/singleFlight';
import { useMembership } from '../hooks/useMembership';
import { joinMemory } from '../services/joinMemory';
import { LoyaltyGateway } from '../services/LoyaltyGateway';
import { membershipChanged } from '../services/membershipChanged';
import { orMember } from '../services/orMember';
import { type WidgetOrigin, widgetDetails, widgetState } from '../services/widgetDetails';

interface Props {
  origin: WidgetOrigin;
  /** What the order earns. */
  points: number;
  /** Sent from another country, which is said with it. */
  isCrossBorderTransaction?: boolean;
  /** What the order did for a member's tier. */
  praise?: string;
}

/** What an order earns, and the way to it for whoever is no member. Without points there is nothing to say. */
export function LoyaltyWidget({ origin, points, isCrossBorderTransaction = false, praise }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { isSignedIn, loyalty } = useMembership();
  const number = useSelector(UserSelector.getUserMobileNumber);
  const [isBusy, setBusy] = useState(false);
  const [isNotMine, setNotMine] = useState(false);
  // The basket stays open when another shopper signs in.
  useEffect(() => {
    if (isSignedIn) joinMemory.isNotMine().then(setNotMine);
  }, [isSignedIn]);
  const state = widgetState(loyalty, { origin, isSignedIn, hasNumber: number !== '', isNotMine });
  const details = widgetDetails(state, origin);

  /** A press links or begins one membership. */
  const join = useMemo(
    () =>
      singleFlight(async (step: () => Promise<boolean>, failed: string) => {
        const isOver = visitNow();
        setBusy(true);
        try {
          const isDone = await orMember(step, () => true);
          if (isOver()) return;
          if (isDone) membershipChanged();
          else AlertHelper.showAlert('', failed);
        } catch (error) {
          if (!isOver()) AlertHelper.showAlert('', messageOf(error) || failed);
        } finally {
          setBusy(false);
        }
      }),
    [],
  );
  if (!details || points <= 0) return null;
  const press = () => {
    if (state === 'link') {
      join(LoyaltyGateway.claimFound, I18nService.t('myAccount:ovantiPopupLinkAccountError'));
    } else if (state === 'create') {
      join(LoyaltyGateway.begin, I18nService.t('myAccount:loyaltyErrorCreateDefault'));
    } else navigateToLoyaltyScreen(navigation);
  };
  const refuse = () => {
    setNotMine(true);
    joinMemory.setNotMine();
  };
  const values = { ...pointsValues(points), number: phoneText({ phoneNumber: number }) };
  return (
    <View style={[styles.card, isCrossBorderTransaction && styles.framed]} testID="loyaltyWidget">
      <Picture source={Images.ovantiIconNew} resizeMode="contain" style={styles.coin} />
      <View style={styles.fill}>
        <Text textType="bold" testID="lblTitleTxt">
          {praise && state === 'linked' ? praise : t(details.title, values)}
        </Text>
        <Text type="small" style={styles.quiet}>
          {praise && state === 'linked' && `${t(details.title, values)}. `}
          {t(details.text, values)}
        </Text>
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
            textClassName="checkout:ctaText"
            isBusy={isBusy}
            onPress={press}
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
          />
        )}
      </View>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  card: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: layout.screenPadding,
    backgroundColor: colors.white,
  },
  framed: {
    marginHorizontal: layout.screenPadding,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: colors.lightGray,
  },
  coin: { width: 36, height: 36 },
  fill: { flex: 1, gap: 4 },
  quiet: { color: colors.gray },
  button: { alignSelf: 'flex-start', paddingHorizontal: 0 },
}));
