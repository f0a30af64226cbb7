/** Analytics dimensions of a guest, which replace the shopper's after a sign-out. */
export const guestDimensions = [
  { key: 'sign_in_type', value: '' },
  { key: 'verified_phone', value: 'no' },
  { key: 'ovanti_account', value: 'not_found' },
  { key: 'ovanti_status', value: 'not_found' },
  { key: 'ovanti_linked_status', value: 'not_linked' },
  { key: 'phone_status', value: 'not_verified' },
  { key: 'phone_profile', value: 'no' },
  { key: 'login_status', value: 'guest' },
  { key: 'ovanti_ok_to_redeem', value: 'no' },
];
