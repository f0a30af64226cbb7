import { BackArrow } from './BackArrow';
import { NavToolbar, type NavToolbarProps } from './NavToolbar';

/** The bar of a screen that lies over another one. It closes at the end. */
export const ModalNavToolbar = ({ onClosePress, ...others }: NavToolbarProps) => (
  <NavToolbar
    isTitleCentered
    renderRight={(ink) => <BackArrow displayCrossForAll color={ink} onBackPress={onClosePress} />}
    {...others}
  />
);
