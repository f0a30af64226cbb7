/** Shows the browser's own question whether messages may come. */
export async function askForPush(): Promise<void> {
  await globalThis.Notification?.requestPermission();
}
