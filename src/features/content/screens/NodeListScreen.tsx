import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { useTranslation } from '@/i18n/useTranslation';
import type { NavigationNode } from '@/navigation/NavigationNode';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { createStyles } from '@/theme/createStyles';
import { menuOf } from '../menu/menuOf';
import { NavigationRows } from '../menu/NavigationRows';

interface Params {
  navigationNode?: NavigationNode;
}

/** The entries below one of a menu: a department's shelves, or the group's brands. */
export function NodeListScreen() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { navigationNode } = useParams<Params>();
  const nodes = useMemo(() => menuOf(navigationNode), [navigationNode]);
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar
        title={navigationNode?.title || t('screenTitle:brands')}
        displayBackArrow
        onBackPress={navigation.goBack}
      />
      <ScrollView testID="nodeList">
        <NavigationRows nodes={nodes} navigation={navigation} />
      </ScrollView>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({ screen: { flex: 1, backgroundColor: colors.white } }));
