// Films the drawn scenes: node sandbox/services/video/recordFilms.mjs
import { writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { runnerImport } from 'vite';

const FILMS = {
  launch: {
    width: 390,
    height: 844,
    scenes: ['new-season', 'bags', 'shoes'],
    seconds: 4,
    bitrate: 1_600_000,
  },
  banner: {
    width: 480,
    height: 368,
    scenes: ['summer', 'women', 'fragrance'],
    seconds: 6,
    bitrate: 1_000_000,
  },
};

/** Runs in the browser: each scene fades into the next. */
async function record({ width, height, pictures, seconds, bitrate }) {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d');
  const images = await Promise.all(
    pictures.map(async (src) => {
      const image = Object.assign(new Image(), { src });
      await image.decode();
      return image;
    }),
  );
  const share = seconds / images.length;

  const show = (image, opacity) => {
    pen.globalAlpha = opacity;
    pen.drawImage(image, 0, 0, width, height);
  };
  const draw = (time) => {
    const index = Math.min(images.length - 1, Math.floor(time / share));
    const since = time - index * share;
    const fade = index > 0 ? Math.min(1, since / 0.5) : 1;
    if (fade < 1) show(images[index - 1], 1);
    show(images[index], fade);
  };

  draw(0);
  const recorder = new MediaRecorder(canvas.captureStream(25), {
    mimeType: 'video/mp4;codecs=avc1.42E01E',
    videoBitsPerSecond: bitrate,
  });
  const parts = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  const ended = new Promise((resolve) => {
    recorder.onstop = resolve;
  });
  recorder.start();
  const startedAt = performance.now();
  await new Promise((resolve) => {
    const frame = () => {
      const time = (performance.now() - startedAt) / 1000;
      if (time >= seconds) return resolve();
      draw(time);
      requestAnimationFrame(frame);
    };
    frame();
  });
  recorder.stop();
  await ended;
  const bytes = new Uint8Array(await new Blob(parts).arrayBuffer());
  let text = '';
  for (const byte of bytes) text += String.fromCharCode(byte);
  return btoa(text);
}

const { module: pictures } = await runnerImport('./sandbox/pictures/renderPicture.ts');
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await browser.newPage();
for (const [name, { scenes, ...film }] of Object.entries(FILMS)) {
  const drawn = await Promise.all(scenes.map((scene) => pictures.renderPicture(`banner_${scene}_en`, film)));
  const sources = drawn.map((png) => `data:image/png;base64,${Buffer.from(png).toString('base64')}`);
  const data = await page.evaluate(record, { ...film, pictures: sources });
  writeFileSync(new URL(`./${name}.mp4`, import.meta.url), Buffer.from(data, 'base64'));
}
await browser.close();
