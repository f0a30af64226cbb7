/** The same screen under the account's route. */
export { NewAddressScreen as MyAccountAddAddressScreen } from './NewAddressScreen';
