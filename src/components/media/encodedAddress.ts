/** A whole address fit to be asked for; what is encoded already stays as it is. */
export const encodedAddress = (address: string): string =>
  encodeURI(address).replace(/%25([\da-f]{2})/gi, '%$1');
