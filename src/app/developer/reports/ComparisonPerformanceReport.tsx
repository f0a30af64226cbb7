/*
 * Lets the tester choose two report files and compares their average times by name. The table
 * appears once both files have data, with the second file measured against the first.
 */
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { createStyles } from '@/theme/createStyles';
import { ReportTable } from './ReportTable';
import { averageOf, type ReportData } from './reportData';
import { useReportFile } from './useReportFile';

/**
 * Names found in only one of the reports are left out, as there is nothing to compare. The rows
 * follow the order of the current report.
 */
const rowsOf = (base: ReportData, current: ReportData): [string, number, number, string][] =>
  Object.keys(current)
    .filter((name) => name in base)
    .map((name) => {
      const [baseTime, currentTime] = [averageOf(base[name]), averageOf(current[name])];
      // Negative numbers bring their own sign, so only an increase needs a plus. Averages of 100
      // and 130 give "+30", 100 and 90 give "-10", and equal ones give "0".
      return [name, baseTime, currentTime, `${currentTime > baseTime ? '+' : ''}${currentTime - baseTime}`];
    });

/** Compares two saved reports and shows what has become slower. */
export function ComparisonPerformanceReport() {
  const base = useReportFile();
  const current = useReportFile();
  return (
    <>
      <View style={styles.buttons}>
        <Button type="ghost" size="small" title="Choose the base" onPress={base.choose} />
        <Button type="ghost" size="small" title="Choose the current" onPress={current.choose} />
      </View>
      {base.data && current.data && (
        <ReportTable
          title="Comparison report"
          columns={['base', 'current', 'change']}
          rows={rowsOf(base.data, current.data)}
        />
      )}
    </>
  );
}

const styles = createStyles(() => ({ buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 } }));
