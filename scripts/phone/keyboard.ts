import { EDGES, type Handset, SCREEN } from './Handset';
import { modalsAround, type SeenView, type ViewNode } from './ViewNode';

/** Height of the keyboard, without the phone's own edge below it. */
const HEIGHT = 300;

/** The phone's keyboard. It is open while a text field has the focus. */
export function startKeyboard(
  os: Handset['os'],
  tell: (field: ViewNode, event: string) => void,
  emit: Handset['emit'],
) {
  let field: ViewNode | undefined;
  /** Where the visible part of the screen ends. */
  const top = (): number => (field ? SCREEN.height - EDGES[os].bottom - HEIGHT : SCREEN.height);

  function report(change: 'Show' | 'Hide'): void {
    const height = field ? HEIGHT + (os === 'ios' ? EDGES.ios.bottom : 0) : 0;
    const endCoordinates = { screenX: 0, screenY: top(), width: SCREEN.width, height };
    // Android says nothing beforehand.
    for (const when of os === 'ios' ? ['Will', 'Did'] : ['Did'])
      emit(`keyboard${when}${change}`, { duration: 0, easing: 'keyboard', endCoordinates });
  }

  function blur(): void {
    if (!field) return;
    tell(field, 'topBlur');
    field = undefined;
    report('Hide');
  }

  return {
    top,
    isOpen: (): boolean => field !== undefined,
    isFor: ({ tag }: ViewNode): boolean => field?.tag === tag,
    blur,
    focus(other: ViewNode): void {
      if (field?.tag === other.tag) return;
      const wasOpen = field !== undefined;
      if (field) tell(field, 'topBlur');
      field = other;
      tell(field, 'topFocus');
      if (!wasOpen) report('Show');
    },
    /** Closes when another page or a modal covers the field. */
    follow(views: SeenView[]): void {
      const seen = views.find(({ tag }) => tag === field?.tag);
      if (!seen || modalsAround(seen) < modalsAround(views.at(-1)!)) blur();
    },
  };
}
