/** The account's way to the same screen. */
export { NewAddressScreen as MyAccountAddAddressScreen } from './NewAddressScreen';
