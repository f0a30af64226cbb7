/*
 * Lays out a form page: one of two toolbars, depending on isHybris, above a centred column that
 * holds the children. onClose serves both the toolbar and BackPressHandler, while onBack reaches
 * only the NavToolbar. The progress layers come after the form inside AboveKeyboard, so the cover
 * lies over the fields and leaves the toolbar free.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { BackArrow } from '@/components/toolbar/BackArrow';
import { BackPressHandler } from '@/components/toolbar/BackPressHandler';
import { barDesign } from '@/components/toolbar/barDesign';
import { CloseToolbar } from '@/components/toolbar/CloseToolbar';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { AboveKeyboard, FieldsPage } from '@/platform/AboveKeyboard';
import { Cover } from '@/platform/Cover';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title: string;
  /**
   * Also handed to BackPressHandler, even when onBack is given.
   */
  onClose: () => void;
  /** Adds a back button beside the close button. */
  onBack?: () => void;
  /**
   * Shows the spinner of the page itself, without adding the cover that isSubmitting brings.
   */
  isLoading?: boolean;
  /** Blocks the form while its button shows the progress. */
  isSubmitting?: boolean;
  children: ReactNode;
}

/** A page for forms, kept above the keyboard. It can be closed at any time. */
export function AuthScreen({
  title,
  onClose,
  onBack,
  isLoading = false,
  isSubmitting = false,
  children,
}: Props) {
  const navigation = useAppNavigation();
  return (
    <View style={styles.screen}>
      <StatusBarColor barColor={barDesign().ground} />
      {isHybris ? (
        <NavToolbar
          title={title}
          isTitleCentered
          renderRight={(ink) => <BackArrow displayCrossForAll color={ink} onBackPress={onClose} />}
          displayBackArrow={onBack !== undefined}
          onBackPress={onBack}
        />
      ) : (
        <CloseToolbar title={title} onBackPress={onClose} />
      )}
      <AboveKeyboard>
        <BackPressHandler navigation={navigation} onBack={onClose}>
          <FieldsPage contentContainerStyle={styles.content}>
            <View style={styles.column}>{children}</View>
          </FieldsPage>
        </BackPressHandler>
        {isSubmitting && <Cover style={styles.cover} />}
        <LoadingSpinner visible={isLoading} />
      </AboveKeyboard>
    </View>
  );
}

/**
 * The cover fills AboveKeyboard and not the whole screen. The column takes the full width up to
 * 480: in a content area 800 wide it is 480 wide and centred, in one 340 wide it fills all 340.
 */
const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  cover: StyleSheet.absoluteFill,
  content: { flexGrow: 1, paddingTop: 20, paddingBottom: 24, paddingHorizontal: layout.screenPadding },
  column: { width: '100%', maxWidth: 480, alignSelf: 'center' },
}));
