/*
 * Turns the survey page's reports into alerts and into a count of script runs. Successes and page
 * changes wait until the page has settled, each kind on its own timer, while a failed request is
 * shown at once. Pressing the button of the thanks calls `close`.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import { Logger } from '@/utils/Logger';

interface Report {
  type?: string;
  isSuccessPage?: boolean;
}

const { t } = I18nService;

/** Milliseconds to wait, because a page sends the same report several times and the last one counts. */
const SETTLED_MS = { thanks: 1000, script: 200 };

/** Handles the survey page's reports. `scriptRound` counts how often its script has to run again. */
export function useSurveyReports(close: () => void) {
  const [scriptRound, setScriptRound] = useState(0);
  // The handlers are made only once, so they reach `close` through this ref. Otherwise they would
  // keep the one from the first render.
  const latestClose = useRef(close);
  latestClose.current = close;

  // The empty list of dependencies keeps one set of timers and one flag for as long as the screen
  // is mounted.
  const { handleReport, stop } = useMemo(() => {
    const timers: Partial<Record<keyof typeof SETTLED_MS, ReturnType<typeof setTimeout>>> = {};
    let isThanked = false;
    const runWhenSettled = (name: keyof typeof SETTLED_MS, run: () => void) => {
      clearTimeout(timers[name]);
      timers[name] = setTimeout(run, SETTLED_MS[name]);
    };
    const showThanks = () => {
      // A success that arrives after the alert starts a new timer, so clearing timers alone would
      // not prevent a second alert.
      if (isThanked) return;
      isThanked = true;
      const ok = { text: t('common:okay'), onPress: () => latestClose.current() };
      AlertHelper.showAlert(t('myAccount:surveyThanks'), t('myAccount:surveySent'), ok);
    };
    return {
      handleReport(data: unknown) {
        if (typeof data !== 'object' || data === null) {
          Logger.error('Error parsing WebView message:', typeof data);
          return;
        }
        const { type, isSuccessPage = false } = data as Report;
        if (type === 'HTML_RECEIVED' && isSuccessPage) runWhenSettled('thanks', showThanks);
        else if (type === 'PAGE_UPDATED' && !isSuccessPage)
          runWhenSettled('script', () => setScriptRound((last) => last + 1));
        else if (type === 'FETCH_ERROR') {
          AlertHelper.showAlert(t('myAccount:surveyFailedTitle'), t('myAccount:surveyFailed'));
        }
      },
      stop: () => Object.values(timers).forEach(clearTimeout),
    };
  }, []);
  // Without this, thanks that are still waiting would appear after the screen has closed.
  useEffect(() => stop, [stop]);
  return { scriptRound, handleReport };
}
