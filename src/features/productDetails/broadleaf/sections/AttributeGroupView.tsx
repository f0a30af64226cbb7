import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { type AttributeGroup, type AttributeRow, rowsOf } from '@/features/product/broadleaf/productFields';
import { createStyles } from '@/theme/createStyles';

interface Props {
  group: AttributeGroup;
  /** Shows only the beginning, as on the page itself. */
  isInline?: boolean;
  /** The care symbols are drawn separately. */
  hasCareInstructions?: boolean;
}

const FEW_ROWS = 6;
const LONG_TITLE = 18;
const CARE = 'careInstruction';

const TableRow = ({ row: { name, value }, at }: { row: AttributeRow; at: number }) => (
  <View style={[styles.row, at % 2 === 0 && styles.striped]}>
    <Text type="small" style={styles.name} testID="htmlkeyTestId">
      {name}
    </Text>
    <Text type="small" style={styles.value} testID="htmlValueTestId">
      {value}
    </Text>
  </View>
);

const Tile = ({ row: { name, value } }: { row: AttributeRow }) => (
  <View style={[styles.tile, name.length >= LONG_TITLE && styles.wideTile]}>
    <Text type="small" isQuiet>
      {name}
    </Text>
    <Text type="small" textType="bold">
      {value}
    </Text>
  </View>
);

/** A part of a product's technical sheet, laid out as the sheet asks for, else as a table. */
export function AttributeGroupView({ group, isInline = false, hasCareInstructions = false }: Props) {
  const { groupDisplayName, style } = group;
  const rows = rowsOf(group).filter(({ key }) => !(hasCareInstructions && key === CARE && style !== 'TEXT'));
  const isTable = style !== 'VERTICAL' && style !== 'TEXT';
  const visibleRows = isInline && isTable ? rows.slice(0, FEW_ROWS) : rows;
  if (visibleRows.length === 0 || (isInline && style === 'TEXT')) return null;
  return (
    <View style={styles.group} testID={`sheet_${group.groupName}`}>
      <Text role="heading" textType="bold">
        {groupDisplayName}
      </Text>
      {isTable && (
        <View style={styles.table}>
          {visibleRows.map((row, at) => (
            <TableRow key={row.key} row={row} at={at} />
          ))}
        </View>
      )}
      {style === 'VERTICAL' && (
        <View style={styles.tiles}>
          {visibleRows.map((row) => (
            <Tile key={row.key} row={row} />
          ))}
        </View>
      )}
      {style === 'TEXT' &&
        visibleRows.map(({ key, name, value }) => (
          <Text key={key} type="small" isQuiet>
            {name ? `${name}: ${value}` : value}
          </Text>
        ))}
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  group: { gap: 8 },
  table: { borderRadius: 6, overflow: 'hidden', borderWidth: 1, borderColor: colors.lightGray },
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 12, paddingVertical: 10 },
  striped: { backgroundColor: colors.snow },
  name: { flex: 2, color: colors.gray },
  value: { flex: 3 },
  tiles: { flexDirection: 'row', gap: 8 },
  tile: { flex: 1, gap: 4, padding: 12, borderRadius: 6, backgroundColor: colors.snow },
  wideTile: { flex: 1.5 },
}));
