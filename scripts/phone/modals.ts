import type { ViewNode } from './ViewNode';

/** Milliseconds that a modal takes to close. */
const LEAVING = 300;

/** A modal, and the tag of the modal below it; 0 for the page. */
export type Placed = [modal: ViewNode, ground: number];

interface Over {
  modal: ViewNode;
  isLeaving: boolean;
}

/**
 * iOS shows only one modal over the page, and one over each modal. A second one that opens before the first has closed
 * is never shown.
 */
export function startModals(
  after: (run: () => void, wait: number) => void,
  tellGone: (modal: ViewNode) => void,
  report: (fault: string) => void,
) {
  const over = new Map<number, Over>();
  const refused = new Set<number>();

  return (modals: Placed[]): void => {
    const open = new Map(
      modals.filter(([{ props }]) => props.visible).map((placed) => [placed[0].tag, placed]),
    );
    for (const tag of refused) if (!open.has(tag)) refused.delete(tag);
    for (const [ground, presented] of over) {
      if (presented.isLeaving || open.has(presented.modal.tag)) continue;
      presented.isLeaving = true;
      after(() => {
        over.delete(ground);
        tellGone(presented.modal);
      }, LEAVING);
    }
    for (const [tag, [modal, ground]] of open) {
      const presented = over.get(ground);
      if (!presented) over.set(ground, { modal, isLeaving: false });
      else if ((presented.modal.tag !== tag || presented.isLeaving) && !refused.has(tag)) {
        refused.add(tag);
        report('A modal that an iPhone does not show, because another one is still there');
      }
    }
  };
}
