import { BackArrow } from './BackArrow';
import { NavToolbar, type NavToolbarProps } from './NavToolbar';

interface Props extends Omit<NavToolbarProps, 'displayCross' | 'displayCrossForAll'> {
  /** Closes the modal; the way back, where there is one, stays at the start. */
  onClosePress?: () => void;
}

/** The bar of a screen that lies over another one: it is closed at the end. */
export const ModalNavToolbar = ({ onClosePress, displayCrossColor = '#1D2027', ...others }: Props) => (
  <NavToolbar
    isTitleCentered
    renderRight={
      <BackArrow displayCrossForAll displayCrossColor={displayCrossColor} onBackPress={onClosePress} />
    }
    {...others}
  />
);
