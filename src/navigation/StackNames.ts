/** Keys under which each stack's own search state is held. The texts are stored: never with a "-". */
export const StackNames = {
  home: 'Home',
  search: 'SearchScreen',
  basket: 'basket',
  myList: 'myList',
  categories: 'categories',
  shop: 'shop',
} as const;
