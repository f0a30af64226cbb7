import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { GiftCardOffer } from '../components/GiftCardOffer';
import { LoyaltyBenefits } from '../components/LoyaltyBenefits';
import { LoyaltyClaimView } from '../components/LoyaltyClaimView';
import { LoyaltyErrorView } from '../components/LoyaltyErrorView';
import { LoyaltyGuestJoinSection } from '../components/LoyaltyGuestJoinSection';
import { LoyaltyLandingView } from '../components/LoyaltyLandingView';
import { LoyaltyLinkedView } from '../components/LoyaltyLinkedView';
import { LoyaltyOTPView } from '../components/LoyaltyOTPView';
import { LoyaltyPage } from '../components/LoyaltyPage';
import { type LinkFlow, useLinkFlow } from '../hooks/useLinkFlow';
import { type LinkStep, stepOf } from '../services/linkFlow';
import { linkReports } from '../services/linkReports';
import { LoyaltyActions } from '../state/LoyaltyActions';
import { LoyaltySelector } from '../state/LoyaltySelector';

const VIEWS: Record<LinkStep, (props: { flow: LinkFlow }) => React.ReactNode> = {
  landing: LoyaltyLandingView,
  code: LoyaltyOTPView,
  claim: LoyaltyClaimView,
  error: LoyaltyErrorView,
  member: ({ flow: { record } }) => record && <LoyaltyLinkedView loyalty={record} />,
};

/** Start page of the loyalty programme. The member record decides what it shows. */
export function LoyaltyScreen() {
  const dispatch = useDispatch();
  const flow = useLinkFlow({ isStart: true });
  const { record, isSignedIn, isBusy } = flow;
  const isLoading = useSelector(LoyaltySelector.loyaltyLoading);
  const error = useSelector(LoyaltySelector.loyaltyError);
  const isStale = useSelector(LoyaltySelector.loyaltyShouldRefresh);

  useFocusEffect(
    useCallback(() => {
      if (isSignedIn) dispatch(LoyaltyActions.getLoyalty());
    }, [dispatch, isSignedIn]),
  );

  const status = record?.memberLinkingStatus;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each status has its own page.
  useEffect(() => {
    if (status || !isSignedIn) linkReports.reportView(record, isSignedIn);
  }, [status, isSignedIn]);

  if (!isSignedIn) {
    return (
      <LoyaltyPage>
        <LoyaltyGuestJoinSection />
        <GiftCardOffer />
        <LoyaltyBenefits />
      </LoyaltyPage>
    );
  }
  const View = VIEWS[stepOf(record)];
  return (
    <LoyaltyPage isBusy={isBusy} onHelpPress={() => flow.runAction('help')}>
      <StateAwareComponent
        loading={isStale || (!record && isLoading)}
        error={record ? '' : error}
        onErrorPress={() => dispatch(LoyaltyActions.getLoyalty())}
        renderComponent={<View flow={flow} />}
      />
    </LoyaltyPage>
  );
}
