/*
 * Lets a tester start and stop a recording, lists count and average for each trace, and saves the
 * often measured traces as JSON. The flag and the measurements live in `DeveloperConfig`, so they
 * outlast this component; its state mirrors the flag only to redraw the screen after a press.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ToastQueue } from '@/components/notice/ToastQueue';
import { DeveloperConfig } from '@/config/DeveloperConfig';
import { TextFile } from '@/platform/TextFile';
import { createStyles } from '@/theme/createStyles';
import { ReportTable } from './ReportTable';
import { averageOf, oftenMeasuredTraces, type ReportData } from './reportData';

/** The reason why a report can't be made, if any. */
function obstacleTo(data: ReportData): string | undefined {
  // The running recording is checked first, so that its message wins even when there is no data
  // yet.
  if (DeveloperConfig.isTimerPerfRecording)
    return 'Please stop your recording before generating any reports.';
  if (Object.keys(data).length === 0) return 'No data to create reports. Please record and try again later';
  // One trace above the threshold is enough. With 10 measurements of one trace and 9 of another, a
  // report is made, and it holds only the first.
  const hasTraces = Object.keys(oftenMeasuredTraces(data)).length > 0;
  return hasTraces ? undefined : 'Event threshold not met for generating Reports';
}

async function generateReport(data: ReportData): Promise<void> {
  const obstacle = obstacleTo(data);
  if (obstacle) return ToastQueue.show(obstacle);
  try {
    // The file keeps the single measurements, not the averages, which is the shape that
    // `readReport` checks for.
    await TextFile.save('timed-report.json', JSON.stringify(oftenMeasuredTraces(data), null, 2));
  } catch {
    ToastQueue.show('Error saving data.');
  }
}

/** Records the app's traces from a start to a stop. */
export function TimedPerformanceReport() {
  const [isRecording, setRecording] = useState(DeveloperConfig.isTimerPerfRecording);
  const data = DeveloperConfig.timedPerfData;
  const toggle = () => {
    // A start replaces the earlier measurements with an empty object. A stop leaves them in place
    // for the table and the report.
    if (!isRecording) DeveloperConfig.timedPerfData = {};
    DeveloperConfig.isTimerPerfRecording = !isRecording;
    // This also renders the component again, which is when `data` picks up the replaced object.
    setRecording(!isRecording);
  };
  return (
    <View style={styles.report}>
      <View style={styles.buttons}>
        <Button
          type="ghost"
          size="small"
          title={isRecording ? 'Stop recording' : 'Start recording'}
          onPress={toggle}
        />
        <Button size="small" title="Generate report" onPress={() => generateReport(data)} />
      </View>
      <ReportTable
        title="Timed report"
        columns={['times', 'average ms']}
        rows={Object.entries(data).map(([name, times]) => [name, times.length, averageOf(times)])}
      />
    </View>
  );
}

const styles = createStyles(() => ({
  report: { gap: 12 },
  buttons: { flexDirection: 'row', gap: 12 },
}));
