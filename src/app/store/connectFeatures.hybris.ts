import { startSession } from '@/features/session/services/startSession';

export function connectFeatures(): void {
  startSession();
}
