import { resolve } from 'node:path';
import { special } from '../sandbox/catalogue/catalogue';
import { labelVideo } from './labelVideo';

/** The shop's second name, as in a developer's own network. */
export const OTHER_NAME = 'shop.test';

const [{ barcode }] = special.standard.colours[0].skus;
// A file for each process, so that none reads a half-written one.
const film = resolve(`build/journeys/label-${process.pid}.y4m`);

/** A browser takes only the last such list: first stands what Playwright itself switches off. */
const OFF = [
  'AvoidUnnecessaryBeforeUnloadCheckSync',
  'DestroyProfileOnBrowserClose',
  'HttpsUpgrades',
  'HttpsFirstBalancedModeAutoEnable',
  'LensOverlay',
  'MediaRouter',
  'PaintHolding',
  'SuppressFullscreenFromUnfocusedView',
  'ThirdPartyStoragePartitioning',
  'AvoidCorsURLLoaderRestartOnRedirect',
  'OptimizationHints',
  'NetworkTimeServiceQuerying',
  'AimEnabled',
  'PreconnectToSearch',
  // The address bar's own pages: nobody sees them here, but each new window draws them.
  'PreloadTopChromeWebUI',
  'WebUIOmniboxAimPopup',
  'WebUIOmniboxFullPopup',
  'WebUIOmniboxPopup',
  // Nor does anybody open a second site.
  'SpareRendererForSitePerProcess',
  'ScriptStreaming',
];

export const withPictures = [
  `--disable-features=${OFF}`,
  // Saves a third of the processor's time. No journey lasts long enough to earn back what optimising costs.
  '--js-flags=--no-maglev --no-turbofan',
  `--host-resolver-rules=MAP ${OTHER_NAME} 127.0.0.1`,
  ...labelVideo(film, barcode),
];

/** Saves a sixth more: a journey comes past a hundred pictures, and few look at one. */
export const browserArgs = [...withPictures, '--blink-settings=imagesEnabled=false'];
