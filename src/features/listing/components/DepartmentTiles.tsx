import { View } from 'react-native';
import { testProps } from '@/components/AutomationUtils';
import { Touchable } from '@/components/button/Touchable';
import { SectionTitle } from '@/components/text/SectionTitle';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { DepartmentEntry } from '@/features/search/services/departments';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';

interface Props {
  departments: readonly DepartmentEntry[];
  onPress: (department: DepartmentEntry) => void;
}

/** The departments of the shop, three beside each other; a shop of several stores has its brands there. */
export function DepartmentTiles({ departments, onPress }: Props) {
  const { t } = useTranslation();
  if (departments.length === 0) return null;
  const isByBrand = ConfigHelper.isConceptPellan();
  return (
    <>
      {!ConfigHelper.isSearchCategoryHidden() && (
        <SectionTitle title={t(isByBrand ? 'discovery:shopByBrand' : 'discovery:shopByCategories')} />
      )}
      <View style={styles.tiles}>
        {departments.map((department, at) => (
          <Touchable
            key={department.id}
            onPress={() => onPress(department)}
            style={styles.tile}
            {...testProps(`Department${at}`)}
          >
            <Picture source={department.image} style={styles.picture} />
            <Text type="small" textType="medium" numberOfLines={2} style={styles.title}>
              {department.title}
            </Text>
          </Touchable>
        ))}
      </View>
    </>
  );
}

const styles = createStyles(({ colors, layout, viewport }) => {
  const side = Math.floor((viewport.width - 2 * layout.screenPadding - 24) / 3);
  return {
    tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: layout.screenPadding },
    tile: { width: side, gap: 6, paddingBottom: 8 },
    picture: { width: side, height: side, borderRadius: 8, backgroundColor: colors.whiteSmoke },
    title: { textAlign: 'center' },
  };
});
