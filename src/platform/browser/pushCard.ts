const DURATION_MS = 8000;

const CARD = `position:fixed;inset:12px 12px auto;z-index:1000;display:block;padding:12px 16px;border:0;
  border-radius:18px;background:rgba(250,250,252,.96);color:#111;box-shadow:0 8px 32px rgba(0,0,0,.22);
  font:14px/1.4 system-ui,sans-serif;text-align:start;cursor:pointer`;

/** Shows a message above everything, as a phone does. It disappears by itself. */
export function showPushCard(title: string, text: string, onPress: () => void): void {
  const card = Object.assign(document.createElement('button'), { type: 'button', dir: 'auto' });
  card.style.cssText = CARD;
  card.dataset.testid = 'pushCard';
  const heading = Object.assign(document.createElement('strong'), { textContent: title });
  heading.style.display = 'block';
  card.append(heading, text);
  card.setAttribute('role', 'alert');
  const timer = setTimeout(() => card.remove(), DURATION_MS);
  card.onclick = () => {
    clearTimeout(timer);
    card.remove();
    onPress();
  };
  document.body.append(card);
  card.animate([{ transform: 'translateY(-120%)' }, { transform: 'none' }], {
    duration: 240,
    easing: 'ease-out',
  });
}
