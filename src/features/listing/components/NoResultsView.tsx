import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import type { DepartmentEntry } from '@/features/search/services/departments';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationNode } from '@/navigation/NavigationNode';
import { openMenuEntry } from '@/navigation/openMenuEntry';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { ScrollView } from '@/platform/ScrollView';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { useDepartmentEntries } from '../hooks/useDepartmentEntries';
import { DepartmentTiles } from './DepartmentTiles';
import { NoResultsContent } from './NoResultsContent';

const hints = ['discovery:noResultsHint1', 'discovery:noResultsHint2', 'discovery:noResultsHint3'] as const;

/** The page for a search without results, with advice and other places to look. */
export function NoResultsView({ searchItem }: { searchItem: string }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const departments = useDepartmentEntries();
  const open = ({ title, link }: DepartmentEntry) =>
    openMenuEntry(new NavigationNode({ nodeType: 'CATEGORY', navigationData: link, title }), navigation);
  return (
    <ScrollView contentContainerStyle={styles.content} testID="noResults">
      <View style={styles.message}>
        <Picture source={Images.NoSearchResults} resizeMode="contain" style={styles.picture} />
        <Text type="large" textType="bold" role="heading" style={styles.centred} testID="txtNoResults">
          {t('discovery:noResultsFor', { text: searchItem })}
        </Text>
        <Text isQuiet style={styles.centred}>
          {t('discovery:noResultsMessage')}
        </Text>
      </View>
      <View style={styles.hints}>
        {hints.map((hint) => (
          <View key={hint} style={styles.hint}>
            <View style={styles.dot} />
            <Text style={styles.text}>{t(hint)}</Text>
          </View>
        ))}
      </View>
      <DepartmentTiles departments={departments} onPress={open} />
      <NoResultsContent />
    </ScrollView>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  content: { paddingBottom: 20 },
  message: { alignItems: 'center', gap: 6, padding: 24, paddingBottom: 16 },
  picture: { width: 160, height: 120, marginBottom: 8 },
  centred: { maxWidth: '100%', textAlign: 'center' },
  hints: {
    gap: 8,
    padding: 16,
    marginHorizontal: layout.screenPadding,
    marginBottom: 12,
    borderRadius: 8,
    backgroundColor: colors.whiteSmoke,
  },
  hint: { flexDirection: 'row', gap: 10 },
  // Centred on the first line.
  dot: { width: 5, height: 5, marginTop: 8, borderRadius: 3, backgroundColor: colors.gray },
  text: { flex: 1 },
}));
