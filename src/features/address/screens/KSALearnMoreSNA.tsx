import { ScrollView, View } from 'react-native';
import { ScaledImage } from '@/components/image/ScaledImage';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** Explains the short national address with a picture. */
export function KSALearnMoreSNA() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const isIOS = PlatformUtils.isIOS();
  return (
    <View style={styles.screen}>
      <StatusBarColor barColor={theme.colors.white} />
      <NavToolbar
        title={t('screenTitle:shortNationalAddress')}
        leftButtonText={isIOS ? t('common:close') : undefined}
        displayBackArrow={!isIOS}
        onBackPress={goBack}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ScaledImage uri={ConfigHelper.getKSALearnMoreImages()} width={theme.viewport.width * 0.94} />
      </ScrollView>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { alignItems: 'center', paddingVertical: 16 },
}));
