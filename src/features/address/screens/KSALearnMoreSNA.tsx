import { View } from 'react-native';
import { ScaledImage } from '@/components/image/ScaledImage';
import { CloseToolbar } from '@/components/toolbar/CloseToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

export function KSALearnMoreSNA() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.screen}>
      <StatusBarColor barColor={theme.colors.white} />
      <CloseToolbar title={t('screenTitle:shortNationalAddress')} onBackPress={goBack} />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <ScaledImage uri={ConfigHelper.getKSALearnMoreImage()} width={theme.viewport.width * 0.94} />
      </ScrollView>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { alignItems: 'center', paddingVertical: 16 },
}));
