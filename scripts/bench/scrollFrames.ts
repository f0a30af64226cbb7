import type { Locator } from '@playwright/test';

/** Milliseconds that 95 of 100 frames stay below while a long list scrolls steadily. */
export const scrollFrames = (scrolled: Locator): Promise<number> =>
  scrolled.evaluate(async (list) => {
    const scroller = [list, ...list.querySelectorAll('*')].find(
      (element) => element.scrollHeight > element.clientHeight + 1000,
    );
    if (!scroller) throw new Error('Nothing to scroll');
    const frame = () => new Promise<number>((resolve) => requestAnimationFrame(resolve));
    const times: number[] = [];
    let last = await frame();
    for (let count = 0; count < 400; count += 1) {
      scroller.scrollTop += 40;
      const now = await frame();
      times.push(now - last);
      last = now;
    }
    return times.sort((a, b) => a - b)[Math.floor(times.length * 0.95)];
  });
