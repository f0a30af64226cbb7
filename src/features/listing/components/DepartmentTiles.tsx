import { View } from 'react-native';
import { testProps } from '@/components/AutomationUtils';
import { Touchable } from '@/components/button/Touchable';
import { Text } from '@/components/text/Text';
import type { DepartmentEntry } from '@/features/search/services/departments';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';

interface Props {
  departments: readonly DepartmentEntry[];
  onPress: (department: DepartmentEntry) => void;
}

/** The departments of the shop, three beside each other. */
export const DepartmentTiles = ({ departments, onPress }: Props) => (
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
);

const styles = createStyles(({ colors, layout, viewport }) => {
  const side = Math.floor((viewport.width - 2 * layout.screenPadding - 24) / 3);
  return {
    tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, paddingHorizontal: layout.screenPadding },
    tile: { width: side, gap: 6, paddingBottom: 8 },
    picture: { width: side, height: side, borderRadius: 8, backgroundColor: colors.whiteSmoke },
    title: { textAlign: 'center' },
  };
});
