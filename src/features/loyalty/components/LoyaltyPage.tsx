import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/components/button/Button';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title?: string;
  /** Covers the page with a spinner. */
  isBusy?: boolean;
  onHelpPress?: () => void;
  children: ReactNode;
}

/** Frame of every page of the loyalty programme. */
export function LoyaltyPage({ title, isBusy = false, onHelpPress, children }: Props) {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar
        title={title ?? t('screenTitle:ovanti')}
        displayBackArrow
        onBackPress={goBack}
        renderRight={(ink) =>
          onHelpPress && (
            <Button
              type="link"
              title={t('common:help')}
              titleStyle={{ color: ink }}
              onPress={onHelpPress}
              testIdButton="btnHelp"
            />
          )
        }
      />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        {children}
      </ScrollView>
      {isBusy && <LoadingSpinner visible />}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.screenBackgroundColor },
  content: { gap: 16, padding: layout.screenPadding, paddingBottom: 32 },
}));
