import { useSelector } from 'react-redux';
import { useInsets } from '@/components/base/useInsets';
import { LinearGradient } from '@/components/image/LinearGradient';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { I18nService } from '@/i18n/I18nService';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { designTokenUtils } from '@/theme/tokens/designTokenUtils';
import { OnBoardingLogo } from './OnBoardingLogo';

const SHADE = ['rgba(0,0,0,0.54)', 'rgba(0,0,0,0)'];

/** Razzel's new design: the page has its own title. */
export function useIsDynamicPage(): boolean {
  const isRolledOut = useSelector(ExperimentSelector.isRazzelDynamicHomePageEnabled);
  return isRolledOut && ConfigHelper.isRazzelDynamicHomePageEnabled();
}

/** The head of the department step. */
export function PrelandingHeader() {
  const { top } = useInsets();
  const isTokenDesign = useSelector(ExperimentSelector.getUIRevampDesignRollout);
  if (useIsDynamicPage()) {
    return (
      <LinearGradient colors={SHADE} style={[styles.dark, { paddingTop: top }]}>
        <Picture
          source={I18nService.select({ ltr: Images.razzelEN, rtl: Images.razzelAR })}
          resizeMode="contain"
          tintColor="#FFFFFF"
          style={styles.logo}
        />
      </LinearGradient>
    );
  }
  return (
    <>
      <StatusBarColor barColor={isTokenDesign ? designTokenUtils.getBackgroundColor('default') : undefined} />
      <OnBoardingLogo />
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  dark: { backgroundColor: colors.jaguar, alignItems: 'center' },
  logo: { width: 80, height: 40, marginVertical: 5 },
}));
