/*
 * Lets the tester choose a report file and tabulates it, one row per name with the number of times
 * and their average. Until the file hook has data, only the button is shown.
 */
import { Button } from '@/components/button/Button';
import { ReportTable } from './ReportTable';
import { averageOf } from './reportData';
import { useReportFile } from './useReportFile';

/** Shows a report that was saved before. */
export function JsonImportPerformanceReport() {
  const { data, choose } = useReportFile();
  return (
    <>
      <Button type="ghost" size="small" title="Import a report" onPress={choose} />
      {data && (
        <ReportTable
          title="Json Import report"
          columns={['times', 'average ms']}
          rows={Object.entries(data).map(([name, times]) => [name, times.length, averageOf(times)])}
        />
      )}
    </>
  );
}
