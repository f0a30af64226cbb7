import { useContext } from 'react';
import { usePage } from '../renderer/PageContext';
import { NationalAddressBanner } from './NationalAddressBanner';
import { PersonalContext } from './PersonalPage';

export function AddressBanner() {
  const { openLink } = usePage();
  return <NationalAddressBanner banner={useContext(PersonalContext)?.addressBanner} openLink={openLink} />;
}
