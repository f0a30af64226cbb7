import { BackArrow } from './BackArrow';
import { NavToolbar, type NavToolbarProps } from './NavToolbar';

/** The toolbar of a screen that lies over another one, with a closing cross at its end. */
export const ModalNavToolbar = ({ onClosePress, ...others }: NavToolbarProps) => (
  <NavToolbar
    isTitleCentered
    renderRight={(ink) => <BackArrow displayCrossForAll color={ink} onBackPress={onClosePress} />}
    {...others}
  />
);
