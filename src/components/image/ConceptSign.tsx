import type { ImageStyle, StyleProp } from 'react-native';
import { LocaleService } from '@/i18n/LocaleService';
import { Picture } from '@/platform/Picture';
import { imageNamed } from '@/theme/images/Images';
import { ImageUtils } from '@/theme/images/ImageUtils';
import { ConceptUtils } from '@/utils/ConceptUtils';
import { Image } from './Image';

interface Props {
  code: string;
  /** Address of the sign, for shops that the app does not know. */
  address?: string;
  style?: StyleProp<ImageStyle>;
}

/** The sign of any of the group's shops: most of them ship with the app. */
export function ConceptSign({ code, address, style }: Props) {
  const own = imageNamed(ImageUtils.getConceptIconResource(code, LocaleService.current()));
  return own ? (
    <Picture source={own} resizeMode="contain" style={style} />
  ) : (
    <Image source={{ uri: ConceptUtils.getConceptLogo(code, address) }} resizeMode="contain" style={style} />
  );
}
