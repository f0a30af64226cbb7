let lastSent = 0;

/** Requests overtake one another: each event tells when it was sent, no two the same. */
function sentAt(): number {
  lastSent = Math.max(Date.now(), lastSent + 0.001);
  return lastSent;
}

/** Hands what an outside kit would get to the sandbox, which shows it in its panel. */
export function sendEvent(kind: string, payload: unknown): void {
  const body = JSON.stringify(payload ?? null);
  fetch(`/svc/events/${kind}?sentAt=${sentAt()}`, {
    method: 'POST',
    keepalive: body.length < 60_000,
    body,
  }).catch(() => {
    // A dead event service delays and breaks nothing.
  });
}
