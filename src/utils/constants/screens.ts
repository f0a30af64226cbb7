/** Screen names in analytics. Those that end in a colon are followed by an id. */
export const GA = {
  addANewAddress: 'Add a New Address',
  brand: 'Brand: ',
  cart: 'Basket',
  categories: 'Categories',
  checkingOrders: 'Checking Orders',
  department: 'Department: ',
  fodelDetails: 'Collection Point Details',
  fodelStoresList: 'Collection Points',
  /** The listing of gift cards is also recognised by this title. */
  giftCard: 'Gift Cards',
  giftCardOrderConfirmationPage: 'Gift Card Order Confirmation',
  giftCardPaymentPage: 'Gift Card Payment',
  loyalty: 'Loyalty',
  loyaltyCardNoAlreadyInUse: 'Loyalty: Card Number Already in Use',
  loyaltyClaimPage: 'Loyalty: Claim Account',
  loyaltyEmailOtpPage: 'Loyalty: Email Code',
  loyaltyError: 'Loyalty: Error',
  loyaltyErrorAccountDoesNotExist: 'Loyalty: Account Does Not Exist',
  loyaltyGuestLandingPage: 'Loyalty: Guest Landing Page',
  loyaltyLandingPage: 'Loyalty: Landing Page',
  loyaltymobileNoAlreadyInUse: 'Loyalty: Mobile Number Already in Use',
  loyaltyNewSuccessLandingPage: 'Loyalty: New Success Landing Page',
  loyaltyPhoneOtpPage: 'Loyalty: Phone Code',
  loyaltySuccessLandingPage: 'Loyalty: Success Landing Page',
  myAddressBook: 'My Address Book',
  myGiftCards: 'My Gift Cards',
  myOrderDetail: 'My Order: ',
  myOrderHistory: 'My Order History',
  mySettings: 'My Settings',
  notification: 'Notification',
  onBoarding: 'Onboarding',
  payment: 'Payment',
  product: 'Product',
  searchResults: 'Search Results',
  selectCityArea: 'Select City and Area',
  selectYourCityArea: 'Select Your City and Area',
  shipping: 'Shipping',
  signIn: 'Sign In',
  thankYou: 'Thank You',
  viewList: 'View List',
} as const;

/** Screen classes. */
export const CS = {
  crossDepartment: 'CrossDepartmentScreen',
  /** Followed by the order number. */
  myOrderDetail: 'MyOrderDetailScreen: ',
  onBoarding: 'OnBoardingScreen',
  /** No screen, but the stock value of a sold-out basket line. */
  outOfStock: 'outOfStock',
} as const;

/** The screen a product, form or notice is opened from (`fromScreen`, `screenName`, `pageType`). */
export const ListNamesForScreens = {
  basket: 'Basket',
  billing: 'Billing',
  category: 'Category',
  checkout: 'Checkout',
  favourite: 'Favourite',
  home: 'Home',
  links: 'Links',
  myAccount: 'MyAccount',
  orderConfirmation: 'OrderConfirmation',
  orderDetails: 'OrderDetails',
  payment: 'Payment',
  productDetails: 'ProductDetails',
  productList: 'ProductSearch',
  scan: 'Scan',
  search: 'Search',
} as const;

export const IPageSource = { plp: 'PLP', pdp: 'PDP', cart: 'Cart' } as const;
