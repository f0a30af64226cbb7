/** Encodes a whole address for a request. Encoded parts stay as they are. */
export const encodedAddress = (address: string): string =>
  encodeURI(address).replace(/%25([\da-f]{2})/gi, '%$1');
