/**
 * Runs inside the survey's page and reports its events to the app. It runs again when the page has changed, and then
 * watches only new elements.
 */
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
      try {
        const answer = await send(...request);
        if (!answer.ok) tell('FETCH_ERROR');
        return answer;
      } catch (error) {
        tell('FETCH_ERROR');
        throw error;
      }
    };
    let address = location.href;
    new MutationObserver(() => {
      if (address === location.href) return;
      address = location.href;
      tell('PAGE_UPDATED');
    }).observe(document.documentElement, { childList: true, subtree: true });
  })();
  true;`;
