import { vi } from 'vitest';

/** Interrupts the connection for a moment. */
export function reconnect(): void {
  const isOnline = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  window.dispatchEvent(new Event('offline'));
  isOnline.mockRestore();
  window.dispatchEvent(new Event('online'));
}
