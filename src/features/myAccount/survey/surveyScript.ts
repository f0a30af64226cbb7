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
    // Pages also load much that no shopper has written.
    const tellIfLost = (method, status) => {
      if (method.toUpperCase() !== 'GET' && (status < 200 || status > 299)) tell('FETCH_ERROR');
    };
    const send = window.fetch;
    window.fetch = async (...request) => {
      const [address, options] = request;
      const answer = send(...request);
      const status = await answer.then(({ status }) => status, () => 0);
      tellIfLost(options?.method || address.method || 'GET', status);
      return answer;
    };
    const { open } = XMLHttpRequest.prototype;
    XMLHttpRequest.prototype.open = function (method, ...more) {
      this.addEventListener('loadend', () => tellIfLost(method, this.status), { once: true });
      return open.call(this, method, ...more);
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
