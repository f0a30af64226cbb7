/** A gift card has designs as colours and amounts as sizes, and needs a recipient, whom only its own page asks for. */
export const isGiftCard = ({ itemType }: { itemType: string }): boolean => itemType === 'egiftcard';
