/** Messages of the shop to the app, with the phones that get them. */
export { devicesOf } from '../../sandbox/messages/devices';
export { sendToInbox } from '../../sandbox/messages/inbox';
