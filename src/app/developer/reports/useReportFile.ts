import { useState } from 'react';
import { ToastQueue } from '@/components/notice/ToastQueue';
import { TextFile } from '@/platform/TextFile';
import { type ReportData, readReport } from './reportData';
import { ErrorMessages } from './reportTexts';

const { USER_CANCELLED, GENERAL_ERROR } = ErrorMessages.FilePickerErrors;

async function pickText(): Promise<string> {
  try {
    const text = await TextFile.pick('application/json');
    if (text !== undefined) return text;
  } catch (error) {
    throw new Error(`${GENERAL_ERROR} ${error instanceof Error ? error.message : error}`);
  }
  throw new Error(USER_CANCELLED);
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
