import { BackArrow } from './BackArrow';
import { NavToolbar, type NavToolbarProps } from './NavToolbar';

interface Props extends Omit<NavToolbarProps, 'displayCross' | 'displayCrossForAll'> {
  /** Closes the modal; the way back, where there is one, stays at the start. */
  onClosePress?: () => void;
}

/** The bar of a screen that lies over another one: it is closed at the end. */
export const ModalNavToolbar = ({ onClosePress, displayCrossColor, ...others }: Props) => (
  <NavToolbar
    isTitleCentered
    renderRight={(ink) => (
      <BackArrow displayCrossForAll displayCrossColor={displayCrossColor ?? ink} onBackPress={onClosePress} />
    )}
    {...others}
  />
);
