import { Picture } from '@/platform/Picture';
import type { PictureProps } from '@/platform/PictureProps';
import { logoFor } from '@/theme/images/logoFor';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { Image } from './Image';

interface Props extends Pick<PictureProps, 'style' | 'testID'> {
  code: string;
  /** Address of the logo, for shops that the app does not know. */
  address?: string;
}

/** The logo of any of the group's shops. Most of them ship with the app. */
export function AnyConceptLogo({ code, address, ...picture }: Props) {
  const bundledLogo = logoFor(code);
  return bundledLogo ? (
    <Picture source={bundledLogo} resizeMode="contain" {...picture} />
  ) : (
    <Image source={{ uri: ConceptUtils.getConceptLogo(code, address) }} resizeMode="contain" {...picture} />
  );
}
