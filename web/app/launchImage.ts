import { browserStore } from '@/platform/browser/browserStore';
import { spareTime } from '@/platform/spareTime';

const named = (...ids: string[]) => ids.map((id) => `[data-testid${id}]`).join();

/** What the home page shows everybody. Of all else only the place is kept: the picture lies there unsealed. */
const SEEN_BY_ALL = [
  named('=iConceptLogo', '=imgSearchIcon', '=tiSearchInput', '=btnScan', '=btnOvanti', '=btnNotifications'),
  named('=viwDepartmentMenu', '=messages', '=floatingButton', '^=tab-'),
  `${named('^=slot-')}:has(${named('^=banner-')}):not(:has(${named('^=product-')}))`,
].join();
const COUNT = named('$=Badge');
const OUTLINE = named('=pageSkeleton');
const HOME = named('=iConceptLogo');
const PAGE = named('=contentPage');
const MESSAGE = 'dialog, [aria-modal=true]';

/** Milliseconds. Whoever waits longer is to see that something is being done. */
const TIMEOUT_MS = 2000;
/** Milliseconds between two looks whether the home page stands, and how many there are. */
const PAUSE = 1000;
const LOOKS = 5;

const app = document.getElementById('app')!;
const store = browserStore('launch');
const image = document.getElementById('launch')!;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
const nextFrame = () => new Promise(requestAnimationFrame);

function isSeen(element: Element): boolean {
  const { left, right, top, bottom } = element.getBoundingClientRect();
  return (
    element.checkVisibility() &&
    !element.matches(COUNT) &&
    left < innerWidth &&
    right > 0 &&
    top < innerHeight &&
    bottom > 0
  );
}

function placeOf({ className, dir, style, childElementCount, offsetWidth, offsetHeight }: HTMLElement) {
  const place = Object.assign(document.createElement('div'), { className, dir });
  place.style.cssText = style.cssText;
  if (!childElementCount) {
    Object.assign(place.style, {
      width: `${offsetWidth}px`,
      height: `${offsetHeight}px`,
      visibility: 'hidden',
    });
  }
  return place;
}

function copyOf(element: HTMLElement, isWithin = false): Node {
  const isSeenByAll = isWithin || element.matches(SEEN_BY_ALL);
  const copy = isSeenByAll ? (element.cloneNode() as Element) : placeOf(element);
  // It may say how many messages wait.
  copy.removeAttribute('aria-label');
  for (const part of element.childNodes) {
    if (part instanceof HTMLElement) {
      if (isSeen(part)) copy.append(copyOf(part, isSeenByAll));
    } else if (isSeenByAll) {
      copy.append(part.cloneNode(true));
    }
  }
  return copy;
}

/** The rules that hold for these elements. */
function rulesFor(picture: HTMLElement): string {
  const names = new Set([...picture.querySelectorAll('*')].flatMap(({ classList }) => [...classList]));
  return [...document.styleSheets]
    .flatMap(({ cssRules }) => [...cssRules])
    .filter((rule) => rule instanceof CSSStyleRule)
    .filter(({ selectorText }) => selectorText.split('.').some((name) => names.has(name)))
    .map(({ cssText }) => cssText)
    .join('');
}

/** For the next start; false while the home page does not stand there from its top. */
function keepImage(): boolean {
  const home = document.querySelector(HOME);
  const page = document.querySelector(PAGE);
  if (!home?.checkVisibility() || home.closest('[inert]') || page?.scrollTop !== 0) return false;
  const picture = copyOf(app.firstElementChild as HTMLElement) as HTMLElement;
  store.set('image', `${innerWidth}<style>${rulesFor(picture)}</style>${picture.outerHTML}`);
  return true;
}

const hasFilm = (): boolean => app.querySelector('video') !== null;

const isStanding = (): boolean =>
  hasFilm() ||
  document.querySelector(MESSAGE) !== null ||
  (app.textContent !== '' && !app.querySelector(OUTLINE));

/**
 * Takes the picture away that stands before the first screen, as soon as there is something to be seen, and keeps
 * one of the home page for the next start.
 */
export async function endLaunchImage(): Promise<void> {
  const end = performance.now() + TIMEOUT_MS;
  while (!isStanding() && performance.now() < end) await nextFrame();
  const pictures = [...app.querySelectorAll('img')].filter(isSeen).map((picture) => picture.decode());
  await Promise.race([Promise.allSettled(pictures), pause(end - performance.now())]);
  image.remove();
  // The film would come between the two.
  if (hasFilm()) return store.clear();
  for (let look = 0; look < LOOKS; look += 1) {
    await pause(PAUSE);
    await spareTime();
    if (keepImage()) return;
  }
}
