export interface UpdateOptions {
  deploymentKey?: string;
  /** When updates that are not mandatory are installed. */
  installMode: 'onNextSuspend';
  /** Seconds that the app must have been in the background before that. */
  minimumBackgroundDuration: number;
  mandatoryInstallMode: 'immediate';
  /** When an update that was taken back is tried again. */
  rollbackRetryOptions: { delayInHours: number; maxRetryAttempts: number };
}
