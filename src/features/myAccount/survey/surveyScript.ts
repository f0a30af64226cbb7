/** Runs inside the survey's page and reports its events to the app. When it runs again, it only reports the page. */
export const surveyScript = `
  (() => {
    const isSuccessPage = () =>
      /thank|success|submitted/i.test(location.pathname) || document.querySelector('[data-success]') !== null;
    const tell = (type) =>
      window.ReactNativeWebView.postMessage(JSON.stringify({ type, isSuccessPage: isSuccessPage() }));
    tell('HTML_RECEIVED');
    if (window.isWatchedByApp) return;
    window.isWatchedByApp = true;
    const send = window.fetch;
    window.fetch = async (...request) => {
      const [address, options] = request;
      const method = options?.method || address.method || 'GET';
      const answer = send(...request);
      const isLost = await answer.then(({ ok }) => !ok, () => true);
      // Pages also load much that no shopper has written.
      if (isLost && method.toUpperCase() !== 'GET') tell('FETCH_ERROR');
      return answer;
    };
    const state = () => location.href + isSuccessPage();
    let lastState = state();
    new MutationObserver(() => {
      if (lastState === state()) return;
      lastState = state();
      tell(isSuccessPage() ? 'HTML_RECEIVED' : 'PAGE_UPDATED');
    }).observe(document.documentElement, { childList: true, subtree: true });
  })();
  true;`;
