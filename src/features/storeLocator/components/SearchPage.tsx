import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SearchBar } from '@/components/form/SearchBar';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title: string;
  hint: string;
  text: string;
  onChangeText: (text: string) => void;
  /** The results. */
  children: ReactNode;
}

/** A page that searches with each typed letter. */
export function SearchPage({ title, hint, text, onChangeText, children }: Props) {
  const { goBack } = useAppNavigation();
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar title={title} displayBackArrow onBackPress={goBack} hideDivider />
      <SearchBar
        searchString={text}
        searchHint={hint}
        onChangeText={onChangeText}
        shouldFocusKeyboard
        containerStyle={styles.search}
      />
      {children}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  search: { paddingVertical: 10 },
}));
