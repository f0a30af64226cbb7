import { BackArrow } from './BackArrow';
import { NavToolbar, type NavToolbarProps } from './NavToolbar';

interface Props extends Omit<NavToolbarProps, 'displayCross' | 'displayCrossForAll'> {
  /** Closes the modal; the way back, where there is one, stays at the start. */
  onClosePress?: () => void;
}

/** The bar of a screen that covers another one, with a button to close it. */
export const ModalNavToolbar = ({ onClosePress, displayCrossColor, ...others }: Props) => (
  <NavToolbar
    isTitleCentered
    renderRight={(ink) => (
      <BackArrow displayCrossForAll displayCrossColor={displayCrossColor ?? ink} onBackPress={onClosePress} />
    )}
    {...others}
  />
);
