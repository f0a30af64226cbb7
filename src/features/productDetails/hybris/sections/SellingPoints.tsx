import { StyleSheet, View } from 'react-native';
import { PictureNote, type PictureNoteProps } from '@/components/text/PictureNote';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { Images } from '@/theme/images/Images';
import type { PageFacts } from '../pageFacts';

/** Assembly and warranty. */
export function SellingPoints({ product, page: { experiments } }: PageFacts) {
  const { t } = useTranslation();
  const { productUSPMessage: facts, vendor } = product;
  const points: (PictureNoteProps | false)[] = [
    ConfigHelper.isMarketPlaceVendor(vendor.type) &&
      !experiments.isAssemblyHidden &&
      Boolean(facts.assemblyRequired) && {
        picture: Images.selfAssembly,
        title: t('discovery:requireSelfAssembly'),
        message: t('discovery:requireSelfAssemblyMessage'),
      },
    experiments.uspOverviewCustomizedPDP &&
      Boolean(facts.assemblyProvided) && {
        picture: Images.freeAssembly,
        title: t('discovery:getFreeAssembly'),
        message: t('discovery:freeAssembleMessage'),
      },
    facts.warranty !== '' && {
      picture: Images.warranty,
      title: t('discovery:warrantyProtection'),
      message: facts.warranty,
    },
  ];
  const visiblePoints = points.filter((point) => point !== false);
  if (visiblePoints.length === 0) return null;
  return (
    <View style={styles.block} testID="sellingPoints">
      {visiblePoints.map((point) => (
        <PictureNote key={point.title} {...point} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: 12 } });
