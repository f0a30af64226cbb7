/** Text files for the user of the app. */
export const TextFile = {
  /** The content of the chosen file; nothing when none is chosen. */
  pick: (type: string): Promise<string | undefined> =>
    new Promise((resolve, reject) => {
      const input = Object.assign(document.createElement('input'), { type: 'file', accept: type });
      input.addEventListener('cancel', () => resolve(undefined));
      input.addEventListener('change', () => {
        const [file] = input.files ?? [];
        if (file) file.text().then(resolve, reject);
        else resolve(undefined);
      });
      input.click();
    }),
  async save(name: string, text: string): Promise<void> {
    const href = URL.createObjectURL(new Blob([text]));
    Object.assign(document.createElement('a'), { href, download: name }).click();
    setTimeout(() => URL.revokeObjectURL(href), 1000);
  },
};
