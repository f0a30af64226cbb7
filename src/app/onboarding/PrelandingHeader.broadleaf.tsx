import { useSelector } from 'react-redux';
import { useInsets } from '@/components/base/useInsets';
import { LinearGradient } from '@/components/image/LinearGradient';
import StatusBarColor from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { createStyles } from '@/theme/createStyles';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { LogoSearchHeader } from './broadleaf/LogoSearchHeader';
import { PrelandingLogo } from './PrelandingLogo';

const SHADE = ['rgba(0,0,0,0.54)', 'rgba(0,0,0,0)'];

/** The head of the department step; in Razzel's new look it lies over the page. */
export function PrelandingHeader() {
  const { top } = useInsets();
  const isTokenLook = useSelector(RecommendationSelector.getUIRevampDesignRollout);
  const isRolledOut = useSelector(RecommendationSelector.isRazzelDynamicHomePageEnabled);
  if (isRolledOut && ConfigHelper.isRazzelDynamicHomePageEnabled()) {
    return (
      <LinearGradient colors={SHADE} style={[styles.over, { paddingTop: top }]}>
        <LogoSearchHeader />
      </LinearGradient>
    );
  }
  return (
    <>
      <StatusBarColor barColor={isTokenLook ? designTokenUtils.getBackgroundColor('default') : undefined} />
      <PrelandingLogo />
    </>
  );
}

const styles = createStyles(() => ({
  over: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1 },
}));
