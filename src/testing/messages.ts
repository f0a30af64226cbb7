/** The shop's messages to the app, and the phones that receive them. */
export { devicesOf } from '../../sandbox/messages/devices';
export { sendToInbox } from '../../sandbox/messages/inbox';
