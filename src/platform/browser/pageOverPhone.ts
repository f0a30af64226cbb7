import { BuildConfig } from '../BuildConfig';

export interface PageOverPhone {
  show(): void;
  /** Sends to this page only, even if the window has moved to another. */
  tell(data: object): void;
  close(): void;
}

interface Opening<Message> {
  /** Path below `PAGES_BASE_URL`. */
  path: string;
  title: string;
  /** Gets each record that the page posts. */
  hear(message: Message): void;
  /** The Escape key, and the phone's back button. */
  onLeave(): void;
}

/** Simulates a page that a kit on a phone shows over the whole app. It loads invisibly until it is shown. */
export function openPageOverPhone<Message>({ path, title, hear, onLeave }: Opening<Message>): PageOverPhone {
  const url = `${BuildConfig.PAGES_BASE_URL}/${path}`;
  const { origin } = new URL(url);
  const dialog = document.createElement('dialog');
  dialog.ariaLabel = title;
  dialog.style.cssText =
    'width:100%;height:100%;max-width:none;max-height:none;margin:0;padding:0;border:0;background:#fff';
  const frame = Object.assign(document.createElement('iframe'), { src: url, title });
  frame.style.cssText = 'width:100%;height:100%;border:0;display:block';
  dialog.append(frame);

  const listen = (event: MessageEvent) => {
    const isFrameNews = Boolean(event.data?.frame);
    if (event.source === frame.contentWindow && event.origin === origin && !isFrameNews) hear(event.data);
  };
  window.addEventListener('message', listen);
  dialog.addEventListener('cancel', (event) => {
    event.preventDefault();
    onLeave();
  });
  document.body.append(dialog);
  return {
    show: () => dialog.showModal(),
    tell: (data) => frame.contentWindow?.postMessage(data, origin),
    close() {
      window.removeEventListener('message', listen);
      dialog.remove();
    },
  };
}
