interface Categorised {
  catCode: string;
}

/** The voucher for a product's very category, else the one for the narrowest department around it. */
export function matchedVoucher<Voucher extends Categorised>(
  vouchers: readonly Voucher[],
  categories: readonly { code: string }[] = [],
): Voucher | undefined {
  let best: Voucher | undefined;
  for (const voucher of vouchers) {
    const { catCode } = voucher;
    for (const { code } of categories) {
      if (code !== '' && code === catCode) return voucher;
      if (catCode !== '' && code.startsWith(catCode) && catCode.length > (best?.catCode.length ?? 0)) {
        best = voucher;
      }
    }
  }
  return best;
}
