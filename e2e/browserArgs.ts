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

/** Saves a third of the processor's time. No journey lasts long enough to earn back what optimising costs. */
export const withPictures = [`--disable-features=${OFF}`, '--js-flags=--no-maglev --no-turbofan'];

/** Saves a sixth more: a journey comes past a hundred pictures, and few look at one. */
export const browserArgs = [...withPictures, '--blink-settings=imagesEnabled=false'];
