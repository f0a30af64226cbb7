/*
 * Offers the performance reports in a dropdown and renders the chosen one below it.
 */
import { type ComponentType, useState } from 'react';
import { PickerDropdown } from '@/components/form/PickerDropdown';
import { ComparisonPerformanceReport } from './ComparisonPerformanceReport';
import { JsonImportPerformanceReport } from './JsonImportPerformanceReport';
import { SessionPerformanceReport } from './SessionPerformanceReport';
import { TimedPerformanceReport } from './TimedPerformanceReport';

/**
 * The keys are label, value and lookup key in one, and the first is the report shown at the
 * beginning.
 */
const REPORTS: Record<string, ComponentType> = {
  'Session Performance Report': SessionPerformanceReport,
  'Timed Performance Report': TimedPerformanceReport,
  'Comparison Performance Report': ComparisonPerformanceReport,
  'Imported JSON File Report': JsonImportPerformanceReport,
};
const NAMES = Object.keys(REPORTS);

export function PerformanceReportMenu() {
  const [name, setName] = useState(NAMES[0]);
  // The capital letter matters: JSX would take a lower-case name for a built-in element. Choosing
  // another report unmounts the former one, so its state is lost.
  const Report = REPORTS[name];
  return (
    <>
      <PickerDropdown
        data={NAMES.map((value) => ({ label: value, value }))}
        value={name}
        onDonePress={(next) => setName(String(next))}
      />
      <Report />
    </>
  );
}
