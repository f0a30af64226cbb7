/*
 * Draws a titled grid from plain data. The heading row and the data rows go through the same loop,
 * so they share their column widths: the name takes two parts of the width and each value one.
 */
import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { createStyles } from '@/theme/createStyles';

interface Props {
  title: string;
  columns: string[];
  rows: [name: string, ...values: (number | string)[]][];
}

/**
 * Row 0 is the heading, whose values are therefore bold. Names serve as React keys, so no two rows
 * may have the same one.
 */
export const ReportTable = ({ title, columns, rows }: Props) => (
  <View role="table" aria-label={title} style={styles.table}>
    <Text textType="bold">{title}</Text>
    {[['', ...columns], ...rows].map(([name, ...values], index) => (
      <View key={name} role="row" style={styles.row}>
        <Text type="small" style={styles.name}>
          {name}
        </Text>
        {values.map((value, column) => (
          <Text key={column} type="small" textType={index === 0 ? 'bold' : 'normal'} style={styles.value}>
            {value}
          </Text>
        ))}
      </View>
    ))}
  </View>
);

const styles = createStyles(({ colors }) => ({
  table: { gap: 4 },
  row: {
    flexDirection: 'row',
    gap: 8,
    paddingVertical: 4,
    borderBottomWidth: 1,
    borderColor: colors.lightestGray,
  },
  name: { flex: 2 },
  value: { flex: 1, textAlign: 'right' },
}));
