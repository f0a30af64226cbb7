import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { ToastQueue } from '@/components/notice/ToastQueue';
import { DeveloperConfig } from '@/config/DeveloperConfig';
import { TextFile } from '@/platform/TextFile';
import { createStyles } from '@/theme/createStyles';
import { ReportTable } from './ReportTable';
import { averageOf, type ReportData, reportableTraces } from './reportData';
import { ErrorMessages, ReportTitlePrefix, ToastMessages } from './reportTexts';

/** The reason why a report can't be made, if any. */
function obstacleTo(data: ReportData): string | undefined {
  if (DeveloperConfig.isTimerPerfRecording) return ToastMessages.STOP_RECORDING;
  if (Object.keys(data).length === 0) return ToastMessages.NO_REPORT_DATA;
  return Object.keys(reportableTraces(data)).length === 0 ? ToastMessages.THRESHOLD_NOT_MET : undefined;
}

async function generateReport(data: ReportData): Promise<void> {
  const obstacle = obstacleTo(data);
  if (obstacle) return ToastQueue.show(obstacle);
  try {
    await TextFile.save('timed-report.json', JSON.stringify(reportableTraces(data), null, 2));
  } catch {
    ToastQueue.show(ErrorMessages.JSONErrors.ERROR_SAVING_DATA);
  }
}

/** Records the app's traces from a start to a stop. */
export function TimedPerformanceReport() {
  const [isRecording, setRecording] = useState(DeveloperConfig.isTimerPerfRecording);
  const data = DeveloperConfig.timedPerfData as ReportData;
  const toggle = () => {
    if (!isRecording) DeveloperConfig.setTimedPerfData({});
    DeveloperConfig.setIsTimerPerfRecording(!isRecording);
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
        title={`${ReportTitlePrefix.TIMED} report`}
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
