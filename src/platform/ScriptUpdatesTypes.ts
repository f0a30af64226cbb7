export interface UpdateOptions {
  /** Missing or empty where no updates are offered. */
  deploymentKey?: string;
  /** Time at which optional updates are installed. */
  installMode: 'onNextSuspend';
  /** Seconds that the app must have been in the background before that. */
  minimumBackgroundDuration: number;
  mandatoryInstallMode: 'immediate';
  /** Time at which a withdrawn update is tried again. */
  rollbackRetryOptions: { delayInHours: number; maxRetryAttempts: number };
}
