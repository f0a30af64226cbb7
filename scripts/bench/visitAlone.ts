import type { Browser } from '@playwright/test';

interface Answer {
  id: number;
  result: { result: { value: unknown }; exceptionDetails?: object };
}

/** Milliseconds to wait for the result. */
const TIMEOUT_MS = 60_000;

/**
 * Opens an address in a new profile, over a connection with the given round-trip time in milliseconds, and resolves
 * to the result of "watch". It controls the browser directly, because Playwright's inspector delays large scripts.
 */
export async function visitAlone<Value>(
  browser: Browser,
  address: string,
  watch: (done: (value: Value) => void) => void,
  roundTrip: number,
): Promise<Value> {
  const session = await browser.newBrowserCDPSession();
  const { browserContextId } = await session.send('Target.createBrowserContext');
  const page = await session.send('Target.createTarget', { url: 'about:blank', browserContextId });
  const { sessionId } = await session.send('Target.attachToTarget', { ...page, flatten: false });
  let count = 0;
  const ask = (method: string, params: object = {}) =>
    new Promise<Answer['result']>((resolve) => {
      count += 1;
      const id = count;
      session.on('Target.receivedMessageFromTarget', ({ message }) => {
        const answer: Answer = JSON.parse(message);
        if (answer.id === id) resolve(answer.result);
      });
      const message = JSON.stringify({ id, method, params });
      session.send('Target.sendMessageToTarget', { sessionId, message });
    });

  // In some browsers, the window's height includes their bars.
  const size = { width: 430, height: 932, deviceScaleFactor: 0, mobile: false };
  await ask('Emulation.setDeviceMetricsOverride', size);
  await ask('Page.enable');
  // Without it, only the page itself is delayed.
  await ask('Network.enable');
  const line = { offline: false, latency: roundTrip, downloadThroughput: -1, uploadThroughput: -1 };
  await ask('Network.emulateNetworkConditions', line);
  const late = `${address} didn't show what "${watch.name}" waits for`;
  const source = `globalThis.watched = new Promise((done, fail) => {
    (${watch})(done);
    setTimeout(fail, ${TIMEOUT_MS}, ${JSON.stringify(late)});
  })`;
  await ask('Page.addScriptToEvaluateOnNewDocument', { source });
  await ask('Page.navigate', { url: address });
  const evaluation = { expression: 'watched', awaitPromise: true, returnByValue: true };
  const { result, exceptionDetails } = await ask('Runtime.evaluate', evaluation);
  await session.send('Target.disposeBrowserContext', { browserContextId });
  await session.detach();
  if (exceptionDetails) throw new Error(String(result.value));
  return result.value as Value;
}
