import { type Ref, useEffect } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { Touchable } from '@/components/button/Touchable';
import { OnwardSign } from '@/components/list/OnwardSign';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { LoadingPart } from '@/components/state/AllAtOnce';
import { PictureNote } from '@/components/text/PictureNote';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { navigateToLoyaltyScreen } from '@/navigation/memberScreens';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import type { RequestResult } from '@/store/request';
import { rememberShopperNow } from '@/store/shopperNow';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { benefits } from '../benefits';
import { useMembership } from '../hooks/useMembership';
import { memberFacts } from '../memberFacts';
import { reportAccountPress } from '../reportAccountPress';
import { LoyaltyActions } from '../state/LoyaltyActions';
import { LoyaltySelector } from '../state/LoyaltySelector';
import { MemberCard } from './MemberCard';

interface Props {
  ref?: Ref<View>;
  /** Reports that a guest is about to sign in. */
  reportSignIn: () => void;
}

/** Member card at the top of the account page, or an invitation to join. */
export function AccountMembership({ ref, reportSignIn }: Props) {
  const { dispatch, getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const { isSignedIn, loyalty, isKnown } = useMembership();
  useEffect(() => {
    if (!isSignedIn) return undefined;
    const hasShopperChanged = rememberShopperNow();
    // Only the first failure is shown; the record is loaded again at each return to the page.
    const callback = ({ status }: RequestResult) => {
      if (status || hasShopperChanged() || LoyaltySelector.loyalty(getState())) return;
      AlertHelper.error({ message: I18nService.t('myAccount:loyaltyErrorGeneric') });
    };
    dispatch(LoyaltyActions.getLoyalty({ callback }));
    return navigation.addListener('focus', () => dispatch(LoyaltyActions.getLoyalty()));
  }, [dispatch, getState, navigation, isSignedIn]);

  const arePointsMissing = loyalty?.isLinkedToUser === true && loyalty.pointsAvailable === undefined;
  useEffect(() => {
    if (!arePointsMissing) return undefined;
    // The record may show a new link only some seconds later.
    const timers = [3, 10, 25].map((seconds) =>
      setTimeout(() => dispatch(LoyaltyActions.getLoyalty()), seconds * 1000),
    );
    return () => timers.forEach(clearTimeout);
  }, [dispatch, arePointsMissing]);

  // Hybris shops always have the programme.
  if (!isHybris && !ConfigHelper.isMyAccountJoinOvantiEnabled()) return null;
  const reportPress = () => {
    if (!isHybris && ConfigHelper.shouldEnableOvantiTierChanges()) {
      AnalyticsServiceHelper.trackGa4CustomEvent('tier_details_clicked', memberFacts(getState()));
    }
    reportAccountPress('ovanticard', 'ovanti_card', 'ovantis_my_account');
  };
  const openLoyalty = () => {
    if (isHybris || isSignedIn) reportPress();
    else reportSignIn();
    navigateToLoyaltyScreen(navigation);
  };
  // Waits for the record, so that members aren't invited to join.
  if (isSignedIn && !loyalty) return isKnown ? null : <LoadingPart />;
  if (!isHybris && loyalty?.isLinkedToUser && !ConfigHelper.getOvantiVisibilityConfig().showLoyaltyState)
    return null;
  return (
    <View ref={ref} style={styles.place}>
      {loyalty?.isLinkedToUser ? (
        <MemberCard loyalty={loyalty} onPress={openLoyalty} />
      ) : (
        <JoinCard onPress={openLoyalty} isBeingCreated={loyalty?.isAccountCreationInProgress ?? false} />
      )}
    </View>
  );
}

function JoinCard({ onPress, isBeingCreated }: { onPress: () => void; isBeingCreated: boolean }) {
  const { t } = useTranslation();
  return (
    <Touchable onPress={onPress} style={styles.join} testID="btnJoinCard">
      <View style={styles.row}>
        <PictureNote
          picture={Images.ovantiIconNew}
          size={40}
          title={t(isBeingCreated ? 'myAccount:ovantiCreationInProgressTitle' : 'myAccount:joinOvanti')}
          message={t(
            isBeingCreated ? 'myAccount:ovantiCreationInProgressDescription' : 'myAccount:becomeOvantiDetail',
          )}
          style={styles.fill}
        />
        <OnwardSign />
      </View>
      {!isBeingCreated &&
        benefits().map(({ icon, title }) => (
          <View key={icon} style={styles.row} testID="joinBenefit">
            <Picture source={Images[icon]} resizeMode="contain" style={styles.icon} />
            <Text type="small">{t(title)}</Text>
          </View>
        ))}
    </Touchable>
  );
}

const styles = createStyles(({ card, layout }) => ({
  place: { marginHorizontal: layout.screenPadding },
  join: { ...card, gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 24, height: 24, marginHorizontal: 8 },
  fill: { flex: 1 },
}));
