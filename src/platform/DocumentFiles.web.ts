const open = () => caches.open('documents');
const address = (name: string) => `${window.location.origin}/documents/${name}`;

const find = async (name: string): Promise<Response | undefined> => (await open()).match(address(name));

/** Files that the app keeps in its own document folder, by name: in a browser, its cache. */
export const DocumentFiles = {
  async download(url: string, name: string): Promise<number> {
    const response = await fetch(url);
    if (response.status === 200) await (await open()).put(address(name), response);
    return response.status;
  },
  async move(from: string, to: string): Promise<void> {
    const file = await find(from);
    if (!file) throw new Error(`There is no file ${from}`);
    await (await open()).put(address(to), file);
    await (await open()).delete(address(from));
  },
  exists: async (name: string): Promise<boolean> => Boolean(await find(name)),
  async getPath(name: string): Promise<string> {
    const file = await find(name);
    return file ? URL.createObjectURL(await file.blob()) : '';
  },
};
