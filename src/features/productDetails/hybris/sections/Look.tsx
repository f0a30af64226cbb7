import { StyleSheet } from 'react-native';
import { Button } from '@/components/button/Button';
import { report } from '@/features/analytics/services/report';
import { reportPress } from '@/features/recommendations/components/reportPress';
import { useTranslation } from '@/i18n/useTranslation';
import { SearchProduct } from '@/models/SearchProduct';
import { type LookItem, LookList } from '../../components/LookList';
import { lookWords } from '../../components/lookWords';
import { ScrollTarget } from '../../components/ScrollTarget';
import { isModular } from '../basketRules';
import type { PageFacts } from '../pageFacts';

/** Products that go with this one, and a link to the page that sells them together. */
export function Look({ page, product, variant, scrollTargets, navigation }: PageFacts) {
  const { t } = useTranslation();
  const { items } = page.look;
  const words = lookWords(isModular(product));
  const openWhole = () => navigation.push('preCheckout', { product, variant, modular: page.modular });

  function openPiece(piece: LookItem): void {
    // The piece is the product of this page.
    if (piece.isOwn) return;
    const { code: id, name, price, wasPrice } = piece;
    const title = t(words.complete);
    const listType = 'pdp_reco';
    report('pdp', 'ctc_v2_click', 'product_click');
    reportPress(
      new SearchProduct({ id, colorVariantCode: id, name, price, wasPrice }),
      items.findIndex(({ code }) => code === id),
      { title, page: listType },
    );
    page.history.openTile(piece, { listId: '', listName: title, listType });
  }
  return (
    <ScrollTarget name="look" scrollTargets={scrollTargets}>
      <LookList {...page.look} title={words.complete} isBusy={page.isLoading} onItemPress={openPiece} />
      {items.filter(({ isOwn }) => !isOwn).length > 1 && (
        <Button
          type="link"
          title={t(words.seeWhole)}
          onPress={openWhole}
          containerStyle={styles.whole}
          testIdButton="btnWholeLook"
        />
      )}
      {page.pieceSheet}
    </ScrollTarget>
  );
}

const styles = StyleSheet.create({ whole: { marginTop: 12 } });
