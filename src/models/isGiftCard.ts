/** Its colours are designs, its sizes amounts, and only its page asks for the recipient that it needs. */
export const isGiftCard = ({ itemType }: { itemType: string }): boolean => itemType === 'egiftcard';
