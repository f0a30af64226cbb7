/** Hands what an outside kit would get to the sandbox, which shows it in its panel. */
export function sendEvent(kind: string, payload: unknown): void {
  const body = JSON.stringify(payload);
  fetch(`/svc/events/${kind}`, { method: 'POST', keepalive: body.length < 60_000, body }).catch(() => {
    // A dead event service delays and breaks nothing.
  });
}
