declare module 'jsbarcode/bin/barcodes/CODE128' {
  export class CODE128 {
    constructor(data: string, options: object);
    valid(): boolean;
    /** Modules as digits: 1 is dark. */
    encode(): { data: string };
  }
}
