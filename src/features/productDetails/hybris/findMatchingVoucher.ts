interface Categorised {
  catCode: string;
}

/** The voucher for one of the product's categories, else the one for its closest parent category. */
export function findMatchingVoucher<Voucher extends Categorised>(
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
