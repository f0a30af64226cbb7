import { LayoutDirection } from './LayoutDirection';
import type { AlertButton, SystemAlertRequest } from './SystemAlertTypes';

const LOOK = `
  dialog.alert { border: 0; border-radius: 14px; padding: 20px 20px 12px; width: min(300px, 80vw); box-sizing: border-box;
    font: 15px/1.45 system-ui, sans-serif; color: #1d2027; box-shadow: 0 12px 40px rgba(0, 0, 0, 0.24); }
  dialog.alert::backdrop { background: rgba(20, 22, 27, 0.48); }
  dialog.alert h2 { font-size: 17px; margin: 0 0 6px; }
  dialog.alert p { margin: 0; white-space: pre-line; overflow-wrap: anywhere; }
  dialog.alert footer { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin-top: 16px; }
  dialog.alert button { border: 0; background: none; font: inherit; font-weight: 600; color: #1f5fbf;
    padding: 10px 12px; border-radius: 8px; cursor: pointer; }
  dialog.alert button:hover { background: #f4f5f7; }
  dialog.alert button.cancel { font-weight: 400; }
`;

function element<Name extends keyof HTMLElementTagNameMap>(
  name: Name,
  text = '',
): HTMLElementTagNameMap[Name] {
  const node = document.createElement(name);
  node.textContent = text;
  return node;
}

function addStyles(): void {
  if (document.getElementById('alert-look')) return;
  const style = element('style', LOOK);
  style.id = 'alert-look';
  document.head.append(style);
}

/** A dialog above everything that traps the keyboard, like a phone's alert. */
export const SystemAlert = {
  show({ title, message, buttons }: SystemAlertRequest): void {
    addStyles();
    const dialog = element('dialog');
    dialog.className = 'alert';
    dialog.dir = LayoutDirection.isRTL ? 'rtl' : 'ltr';
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-label', title || message);

    const answer = ({ onPress }: AlertButton) => {
      dialog.close();
      dialog.remove();
      onPress?.();
    };
    const footer = element('footer');
    for (const button of buttons) {
      const buttonNode = element('button', button.text);
      buttonNode.className = button.kind ?? '';
      buttonNode.addEventListener('click', () => answer(button));
      footer.append(buttonNode);
    }
    // Escape presses the button that cancels, or the only one.
    dialog.addEventListener('cancel', (event) => {
      event.preventDefault();
      const cancelButton =
        buttons.find(({ kind }) => kind === 'cancel') ?? (buttons.length === 1 ? buttons[0] : undefined);
      if (cancelButton) answer(cancelButton);
    });

    if (title) dialog.append(element('h2', title));
    if (message) dialog.append(element('p', message));
    dialog.append(footer);
    document.body.append(dialog);
    dialog.showModal();
  },
};
