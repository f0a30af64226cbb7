declare module 'jsbarcode/bin/barcodes/CODE128' {
  export class CODE128 {
    constructor(data: string, options: object);
    valid(): boolean;
    /** One digit for each module: 1 is dark. */
    encode(): { data: string };
  }
}
