/** Restarts the app. Without the framing page, the address's choices for the first launch are dropped. */
function reload(): void {
  const address = new URL(window.location.href);
  address.searchParams.delete('country');
  address.searchParams.delete('lang');
  window.location.replace(address);
}

/** The surrounding page chooses the root again. */
function restart(): void {
  if (window.parent !== window) window.parent.postMessage({ phone: 'restart' }, window.location.origin);
  else reload();
}

export const AppProcess = {
  restart,
  restartAtLaunch: restart,
  exit(): void {
    if (window.parent !== window) window.parent.postMessage({ phone: 'exit' }, window.location.origin);
    else window.close();
  },
};
