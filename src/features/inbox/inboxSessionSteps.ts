import type { SessionSteps } from '@/features/session/sessionSteps';

/** The next shopper on this phone gets no messages of the last one. */
export const inboxSessionSteps: SessionSteps = {
  async beforeSignOut() {
    const { NotificationManager } = await import('./services/NotificationManager');
    await NotificationManager.removeNotificationIdFromServer();
  },
};
