import { browserStore } from '@/platform/browser/browserStore';
import { spareTime } from '@/platform/browser/spareTime';

const named = (...ids: string[]) => ids.map((id) => `[data-testid${id}]`).join();

/** What the home page shows everybody. Of all else only the place is kept: the picture lies there unsealed. */
const SEEN_BY_ALL = [
  named('=iConceptLogo', '=imgSearchIcon', '=tiSearchInput', '=btnScan', '=btnOvanti', '=btnNotifications'),
  named('=viwDepartmentMenu', '=messages', '=tProductTitle', '=floatingButton', '^=tab-'),
  `${named('^=slot-')}:has(${named('^=banner-')}):not(:has(${named('^=product-')}))`,
].join();
const COUNT = named('$=Badge');
const OUTLINE = named('=pageSkeleton');
const HOME = named('=iConceptLogo');
const PAGE = named('=contentPage');

/** Milliseconds in which the pictures of the page have come. */
const SETTLED = 1000;
/** Whoever waits longer is to see that something is being done. */
const LONGEST = 2000;

const app = document.getElementById('app')!;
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
  const copy = isSeenByAll ? element.cloneNode() : placeOf(element);
  for (const part of element.childNodes) {
    if (part instanceof HTMLElement) {
      if (isSeen(part)) copy.appendChild(copyOf(part, isSeenByAll));
    } else if (isSeenByAll) {
      copy.appendChild(part.cloneNode(true));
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

/** For the next start. Whoever has gone on meanwhile has left the page that it shows. */
async function keepImage(): Promise<void> {
  const home = document.querySelector(HOME);
  if (!home?.checkVisibility() || document.querySelector(PAGE)?.scrollTop !== 0) return;
  const picture = copyOf(app.firstElementChild as HTMLElement) as HTMLElement;
  browserStore('launch').set(`${innerWidth}`, `<style>${rulesFor(picture)}</style>${picture.outerHTML}`);
}

const isStanding = (): boolean =>
  app.querySelector('video') !== null || (app.textContent !== '' && !app.querySelector(OUTLINE));

/** Takes the picture away that stands before the first screen, as soon as there is something to be seen. */
export async function endLaunchImage(): Promise<void> {
  while (!isStanding() && performance.now() < LONGEST) await nextFrame();
  const pictures = [...app.querySelectorAll('img')].filter(isSeen).map((picture) => picture.decode());
  await Promise.race([Promise.allSettled(pictures), pause(LONGEST - performance.now())]);
  image.remove();
  await pause(SETTLED);
  await spareTime();
  keepImage();
}
