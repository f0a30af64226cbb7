import { useMemo, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import { pause } from '@/platform/pause';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';
import { finishStep } from '../launch/prepareNextStartScreen';
import type { Step } from '../launch/steps';
import { useStepView } from './useStepView';

type Work = () => Promise<unknown>;

/** The phone's own dialog may stay unanswered. */
const TIMEOUT_MS = 10_000;

/**
 * Reports a step of the first launch and opens the next one. The next step opens even if the work of this one fails or
 * takes too long.
 */
export function useFinish(step: Step) {
  useStepView(step);
  const [isBusy, setBusy] = useState(false);
  const finish = useMemo(
    () =>
      singleFlight(async (work?: Work) => {
        setBusy(true);
        const workResult = work?.().catch((error) =>
          Logger.warn(`The step ${step} could not do its work`, error),
        );
        if (workResult) await Promise.race([workResult, pause(TIMEOUT_MS)]);
        try {
          await finishStep(step);
        } catch (error) {
          Logger.error(`The step ${step} could not be left`, error);
          AlertHelper.error({ title: I18nService.t('common:genericError') });
          setBusy(false);
        }
      }),
    [step],
  );
  return { isBusy, finish };
}
