import { useSelector } from 'react-redux';
import { useInsets } from '@/components/base/useInsets';
import { LinearGradient } from '@/components/image/LinearGradient';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { LogoHeader } from './broadleaf/LogoHeader';
import { OnBoardingLogo } from './OnBoardingLogo';

const SHADE = ['rgba(0,0,0,0.54)', 'rgba(0,0,0,0)'];

/** Razzel's new look: the page has its own title. */
export function useIsDynamicPage(): boolean {
  const isRolledOut = useSelector(ExperimentSelector.isRazzelDynamicHomePageEnabled);
  return isRolledOut && ConfigHelper.isRazzelDynamicHomePageEnabled();
}

/** The head of the department step. */
export function PrelandingHeader() {
  const { top } = useInsets();
  const isTokenLook = useSelector(ExperimentSelector.getUIRevampDesignRollout);
  if (useIsDynamicPage()) {
    return (
      <LinearGradient colors={SHADE} style={[styles.dark, { paddingTop: top }]}>
        <LogoHeader />
      </LinearGradient>
    );
  }
  return (
    <>
      <StatusBarColor barColor={isTokenLook ? designTokenUtils.getBackgroundColor('default') : undefined} />
      <OnBoardingLogo />
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  dark: { backgroundColor: colors.jaguar },
}));
