import { isModal, type ViewNode } from './ViewNode';

/** Milliseconds that a modal takes to close. */
const LEAVING = 300;

interface Over {
  modal: ViewNode;
  isLeaving: boolean;
}

/**
 * An iPhone has room for one modal over the same ground, the page or another modal. Asked for a second one, or for one
 * while another still leaves, it does nothing, then or later.
 */
export function startModals(
  after: (run: () => void, wait: number) => void,
  tellGone: (modal: ViewNode) => void,
  report: (fault: string) => void,
) {
  const over = new Map<number, Over>();
  const refused = new Set<number>();

  function look(nodes: ViewNode[], ground: number, open: Map<number, [ViewNode, ground: number]>): void {
    for (const node of nodes) {
      if (isModal(node) && node.props.visible) open.set(node.tag, [node, ground]);
      look(node.children, isModal(node) ? node.tag : ground, open);
    }
  }

  return (roots: ViewNode[]): void => {
    const open = new Map<number, [ViewNode, ground: number]>();
    look(roots, 0, open);
    for (const tag of refused) if (!open.has(tag)) refused.delete(tag);
    for (const [ground, held] of over) {
      if (held.isLeaving || open.has(held.modal.tag)) continue;
      held.isLeaving = true;
      after(() => {
        over.delete(ground);
        tellGone(held.modal);
      }, LEAVING);
    }
    for (const [tag, [modal, ground]] of open) {
      const held = over.get(ground);
      if (!held) over.set(ground, { modal, isLeaving: false });
      else if ((held.modal.tag !== tag || held.isLeaving) && !refused.has(tag)) {
        refused.add(tag);
        report('A modal that an iPhone does not show, because another one is still there');
      }
    }
  };
}
