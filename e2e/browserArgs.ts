import { resolve } from 'node:path';
import { special } from '../sandbox/catalogue/catalogue';
import { labelVideo } from './labelVideo';

/** A second host name for the shop, as in a developer's network. */
export const OTHER_NAME = 'shop.test';

const [{ barcode }] = special.standard.colours[0].skus;
// One file per process, so that no browser reads a file that another process is writing.
const film = resolve(`build/journeys/label-${process.pid}.y4m`);

/** Features to disable. A browser uses only the last such list, so Playwright's own entries are repeated first. */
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
  // Pages of the address bar: nobody sees them here, but each new window renders them.
  'PreloadTopChromeWebUI',
  'WebUIOmniboxAimPopup',
  'WebUIOmniboxFullPopup',
  'WebUIOmniboxPopup',
  // A spare process for a second site, which no journey opens.
  'SpareRendererForSitePerProcess',
  'ScriptStreaming',
];

export const withPictures = [
  `--disable-features=${OFF}`,
  // Saves a third of the processor's time: journeys are too short to benefit from optimised code.
  '--js-flags=--no-maglev --no-turbofan',
  `--host-resolver-rules=MAP ${OTHER_NAME} 127.0.0.1`,
  ...labelVideo(film, barcode),
];

/** Without pictures, which few journeys check. Saves another sixth. */
export const browserArgs = [...withPictures, '--blink-settings=imagesEnabled=false'];
