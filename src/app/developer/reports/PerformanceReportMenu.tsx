import { type ComponentType, useState } from 'react';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { ComparisonPerformanceReport } from './ComparisonPerformanceReport';
import { JsonImportPerformanceReport } from './JsonImportPerformanceReport';
import { ReportType } from './reportTexts';
import { SessionPerformanceReport } from './SessionPerformanceReport';
import { TimedPerformanceReport } from './TimedPerformanceReport';

const OPTIONS = [
  { label: 'Session Performance Report', value: ReportType.SESSION_REPORT },
  { label: 'Timed Performance Report', value: ReportType.TIMED_REPORT },
  { label: 'Comparison Performance Report', value: ReportType.COMPARISON_REPORT },
  { label: 'Imported JSON File Report', value: ReportType.JSON_REPORT },
];

const REPORTS: Partial<Record<string, ComponentType>> = {
  [ReportType.SESSION_REPORT]: SessionPerformanceReport,
  [ReportType.TIMED_REPORT]: TimedPerformanceReport,
  [ReportType.COMPARISON_REPORT]: ComparisonPerformanceReport,
  [ReportType.JSON_REPORT]: JsonImportPerformanceReport,
};

export function PerformanceReportMenu() {
  const [type, setType] = useState<string>(ReportType.SESSION_REPORT);
  const Report = REPORTS[type];
  return (
    <>
      <PickerDropdown data={OPTIONS} value={type} onDonePress={(next) => setType(String(next))} />
      {Report && <Report />}
    </>
  );
}
