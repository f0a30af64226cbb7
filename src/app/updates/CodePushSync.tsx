import { useEffect } from 'react';
import { Toast } from '@/components/notice/Toast';
import { ToastQueue } from '@/components/notice/ToastQueue';
import { DeveloperConfig, isDeveloperOptionEnabled } from '@/config/DeveloperConfig';
import { ScriptUpdates } from '@/platform/ScriptUpdates';
import type { UpdateOptions } from '@/platform/ScriptUpdatesTypes';
import { Logger } from '@/utils/Logger';
import { CodePushChannelManager } from './CodePushChannelManager';

const OPTIONS: UpdateOptions = {
  installMode: 'onNextSuspend',
  minimumBackgroundDuration: 900,
  mandatoryInstallMode: 'immediate',
  rollbackRetryOptions: { delayInHours: 1, maxRetryAttempts: 10 },
};

const isSwitchedOff = (): boolean =>
  isDeveloperOptionEnabled && DeveloperConfig.devSettings.codepushEnabled === false;

/** The app continues with its present scripts, whatever happens here. */
const attempt = (step: Promise<void>): Promise<void> =>
  step.catch((error) => Logger.info('The update service did not answer', error));

function startUpdates(): void {
  if (isSwitchedOff()) {
    ToastQueue.show('Codepush is disabled via developer option', Toast.durations.SHORT);
    return;
  }
  attempt(ScriptUpdates.notifyAppReady());
  attempt(ScriptUpdates.sync({ ...OPTIONS, deploymentKey: CodePushChannelManager.getCodePushChannel() }));
}

/** Looks for newer scripts once at each start. It draws nothing. */
export default function CodePushSync(): null {
  useEffect(startUpdates, []);
  return null;
}
