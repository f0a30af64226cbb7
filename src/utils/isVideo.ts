/** Films stand among a product's pictures. Some addresses tell by their folder only. */
export const isVideo = (address: string): boolean =>
  address.includes('/v/') || /\.(mp4|m3u8|webm|ogg|mov)$/i.test(address.split('?')[0]);
