import { prepareZXingModule, readBarcodes } from 'zxing-wasm/reader';
import program from 'zxing-wasm/reader/zxing_reader.wasm?url';

prepareZXingModule({ overrides: { locateFile: () => program } });

/** Formats found on labels and receipts. */
const FORMATS = ['EANUPC', 'Code128', 'Code39', 'ITF'] as const;

/** The code in a picture; nothing when none can be read. */
export async function readBarcode(picture: ImageData): Promise<string | undefined> {
  const [code] = await readBarcodes(picture, { formats: [...FORMATS], maxNumberOfSymbols: 1 });
  return code?.text;
}
