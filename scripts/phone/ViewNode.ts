export interface ViewNode {
  tag: number;
  /** Name of the native view. */
  name: string;
  props: Record<string, unknown>;
  /** The scripts' reference to the view. */
  handle: unknown;
  children: ViewNode[];
}

export const isText = ({ name }: ViewNode): boolean => name === 'RCTText' || name === 'RCTVirtualText';
/** Whether the view covers the window, wherever it is in the tree. */
export const isModal = ({ name }: ViewNode): boolean => name.includes('ModalHostView');
export const isScroller = ({ name }: ViewNode): boolean => name.endsWith('ScrollView');
