import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { Touchable } from '@/components/button/Touchable';
import { Checkbox } from '@/components/form/Checkbox';
import { LinearGradient } from '@/components/image/LinearGradient';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import { AttributedLabel } from '@/components/text/AttributedLabel';
import { ErrorText } from '@/components/text/ErrorText';
import { Text } from '@/components/text/Text';
import { CmsPageService } from '@/features/content/services/CmsPageService';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { openProgrammeTerms } from '@/features/loyalty/services/openProgrammeTerms';
import { LoyaltyActions } from '@/features/loyalty/state/LoyaltyActions';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { signInFirst } from '@/navigation/signInFirst';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { usePageData } from '@/store/usePageData';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { CardContent } from '../CardContent';
import { cardReports } from '../cardReports';
import { CbccApplicationWebView } from '../components/CbccApplicationWebView';
import { CbccHowItWorksCarousel } from '../components/CbccHowItWorksCarousel';
import {
  CbccApplyFooterSection,
  CbccFaqSection,
  CbccFavouriteBrandsSection,
  CbccHeaderSection,
  CbccKeyBenefitsSection,
} from '../components/sections';
import { useApplication } from '../useApplication';

const loadContent = async (): Promise<CardContent> => (await CmsPageService.getCBCCLandingPage()) ?? {};

/** The credit card that a bank issues with the loyalty programme, and the button to apply for it. */
export function CbccLandingScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { getState } = useStore<RootState>();
  const { isFrom } = useParams<'cbccLandingScreen'>();
  const { isSignedIn, loyalty, isKnown } = useMembership();
  const profile = useSelector(UserSelector.getUserProfile);
  const { isBusy, page, requestApplication, closePage, closeWhenComplete } = useApplication();
  const { data: content, progress } = usePageData(loadContent);
  const [hasAgreed, setAgreed] = useState(false);
  const [isTermsMissing, setTermsMissing] = useState(false);

  const isCBCCUser = loyalty?.isCBCCUser || profile?.overview?.loyalty?.isCBCCUser || false;
  const isMember = loyalty?.isLinkedToUser ?? false;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the view is reported once, when the tier is known.
  useEffect(() => {
    if (isKnown) cardReports.reportView(isCBCCUser, isFrom);
  }, [isKnown]);

  async function apply(): Promise<void> {
    cardReports.reportPress(isCBCCUser, 'apply_now', isFrom);
    if (!isSignedIn) {
      if ((await signInFirst('OVANTI_TOUCHPOINT')) !== 'signed in') return;
      await dispatchAndWait((callback) => LoyaltyActions.getLoyalty({ callback }));
      // Shoppers without a membership must accept the terms, which guests don't see.
      if (LoyaltySelector.loyalty(getState())?.isLinkedToUser) requestApplication();
      else setTermsMissing(true);
      return;
    }
    setTermsMissing(!isMember && !hasAgreed);
    if (isMember || hasAgreed) requestApplication();
  }
  const openTerms = () => {
    cardReports.reportPress(isCBCCUser, 'terms_and_conditions', isFrom);
    openProgrammeTerms(navigation);
  };
  const { colors } = theme;
  const terms = t('checkOut:termsAndConditions');
  const applySection = !isCBCCUser && (
    <View style={styles.place}>
      <Touchable onPress={apply} testID="btnApplyNow">
        <LinearGradient
          colors={[colors.goldenYellow1, colors.paleAmber]}
          towards="bottomEnd"
          style={styles.button}
        >
          <Text textType="bold" style={styles.ink}>
            {t('myAccount:applyNow')}
          </Text>
        </LinearGradient>
      </Touchable>
      {isSignedIn && !isMember && (
        <View>
          <Checkbox
            selected={hasAgreed}
            onPress={() => {
              setAgreed(!hasAgreed);
              setTermsMissing(false);
            }}
            error={isTermsMissing}
            checkboxColor={colors.goldenYellow1}
            labelView={
              <AttributedLabel
                type="small"
                style={styles.text}
                attributedString={`${t('myAccount:proceedingText')} ${terms}`}
                activeString={terms}
                onPressActiveString={openTerms}
              />
            }
            testID="chkCardTerms"
          />
          <ErrorText type="small" style={styles.error} testID="errCardTerms">
            {isTermsMissing ? t('myAccount:cbccCheckTerms') : undefined}
          </ErrorText>
        </View>
      )}
    </View>
  );

  return (
    <ToolbarPage title={t('myAccount:cbccHeaderText')} onBack={page ? closePage : undefined}>
      {page ? (
        <CbccApplicationWebView url={page} onUrlChange={closeWhenComplete} />
      ) : (
        <StateAwareComponent
          {...progress}
          renderComponent={
            <ScrollView style={styles.ground} contentContainerStyle={styles.content} testID="cardPage">
              <CbccHeaderSection data={content?.cbccHeaderdata}>{applySection}</CbccHeaderSection>
              <CbccKeyBenefitsSection data={content?.cbccKeybenifitsdata} />
              <CbccHowItWorksCarousel data={content?.howItWorksData} />
              <CbccFavouriteBrandsSection data={content?.favoriteBrandsData}>
                {applySection}
              </CbccFavouriteBrandsSection>
              <CbccFaqSection data={content?.faqData} />
              <CbccApplyFooterSection data={content?.closingData}>{applySection}</CbccApplyFooterSection>
            </ScrollView>
          }
        />
      )}
      {isBusy && <LoadingSpinner visible />}
    </ToolbarPage>
  );
}

const styles = createStyles(({ colors }) => ({
  ground: { backgroundColor: colors.jaguar },
  content: { gap: 48, paddingTop: 32, paddingBottom: 40 },
  place: { gap: 12, alignSelf: 'stretch' },
  button: { minHeight: 48, padding: 8, alignItems: 'center', justifyContent: 'center', borderRadius: 8 },
  ink: { color: colors.jaguar },
  text: { flex: 1, color: colors.white },
  error: { color: colors.goldenYellow1 },
}));
