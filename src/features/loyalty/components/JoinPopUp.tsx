import type { ReactNode } from 'react';
import { View } from 'react-native';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useTranslation } from '@/i18n/useTranslation';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';

interface Props {
  onSkip: () => void;
  children: ReactNode;
}

/** Full-screen invitation to the programme, with a way to skip it. */
export function JoinPopUp({ onSkip, children }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar
        title={t('myAccount:joinOvanti')}
        displayCrossForAll
        wordOnIOS={t('common:skip')}
        onBackPress={onSkip}
      />
      <ScrollView contentContainerStyle={styles.content}>{children}</ScrollView>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, padding: layout.screenPadding, paddingTop: 24, paddingBottom: 32 },
}));
