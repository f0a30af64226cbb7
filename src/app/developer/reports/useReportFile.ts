/*
 * Lets the tester pick a JSON file, checks it and keeps the report in state. Each failure on the
 * way, a cancelled picker included, becomes an error whose message is shown as a toast, while an
 * earlier report stays.
 */
import { useState } from 'react';
import { ToastQueue } from '@/components/notice/ToastQueue';
import { TextFile } from '@/platform/TextFile';
import { type ReportData, readReport } from './reportData';

async function pickText(): Promise<string> {
  try {
    const text = await TextFile.pick('application/json');
    if (text !== undefined) return text;
  } catch (error) {
    throw new Error(`File picker error: ${error instanceof Error ? error.message : error}`);
  }
  // Thrown outside the `try`, so that a cancelled choice doesn't get the prefix of a picker error.
  throw new Error('User canceled file picker');
}

/** A saved report, once the tester has chosen its file. */
export function useReportFile() {
  const [data, setData] = useState<ReportData>();
  const choose = async () => {
    try {
      setData(readReport(await pickText()));
    } catch (error) {
      ToastQueue.show((error as Error).message);
    }
  };
  return { data, choose };
}
