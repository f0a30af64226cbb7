export interface UpdateOptions {
  deploymentKey?: string;
  /** When an update is put in place that need not be there at once. */
  installMode: 'onNextSuspend';
  /** Seconds that the app must have been in the background before that. */
  minimumBackgroundDuration: number;
  mandatoryInstallMode: 'immediate';
  /** When one that had to be taken back is tried again. */
  rollbackRetryOptions: { delayInHours: number; maxRetryAttempts: number };
}
