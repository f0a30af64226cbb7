import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import JsBarcode from 'jsbarcode';

const WIDTH = 640;
const HEIGHT = 480;
/** Width of a thin bar in pixels. */
const MODULE = 4;
const BARS = { top: 140, bottom: 340 };

/** Writes a video of one label, and returns the arguments that make a browser use it as its camera. */
export function labelVideo(file: string, barcode: string): string[] {
  const label = { encodings: [{ data: '' }] };
  JsBarcode(label, barcode, { format: 'EAN13', flat: true });
  const [{ data }] = label.encodings;
  const left = Math.floor((WIDTH - data.length * MODULE) / 2);
  const light = Buffer.alloc(WIDTH * HEIGHT, 235);
  for (let y = BARS.top; y < BARS.bottom; y++)
    for (let x = 0; x < data.length * MODULE; x++)
      if (data[Math.floor(x / MODULE)] === '1') light[y * WIDTH + left + x] = 16;
  const colour = Buffer.alloc((WIDTH * HEIGHT) / 2, 128);
  const frame = Buffer.concat([Buffer.from('FRAME\n'), light, colour]);
  const head = Buffer.from(`YUV4MPEG2 W${WIDTH} H${HEIGHT} F10:1 Ip A1:1 C420mpeg2\n`);
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, Buffer.concat([head, frame, frame]));
  return [
    '--use-fake-device-for-media-stream',
    '--use-fake-ui-for-media-stream',
    `--use-file-for-fake-video-capture=${file}`,
  ];
}
