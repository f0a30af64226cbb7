/** What the shop sends into the app, and to which phones. */
export { devicesOf } from '../../sandbox/messages/devices';
export { sendToInbox } from '../../sandbox/messages/inbox';
