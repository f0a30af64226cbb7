import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title: string;
  children: ReactNode;
  testID?: string;
}

/** A page that explains something of a product's page, and leads back there. */
export function InfoPage({ title, children, testID }: Props) {
  const navigation = useAppNavigation();
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar title={title} displayBackArrow onBackPress={navigation.goBack} />
      <ScrollView contentContainerStyle={styles.content} testID={testID}>
        {children}
      </ScrollView>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 20, padding: layout.screenPadding },
}));
