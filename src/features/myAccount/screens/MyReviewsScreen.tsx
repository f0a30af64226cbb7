import { AlertHelper } from '@/components/notice/AlertHelper';
import { EmptyState } from '@/components/state/EmptyState';
import { ListSkeleton } from '@/components/state/ListSkeleton';
import { StateAwareComponent } from '@/components/state/StateAwareComponent';
import type { OwnReview } from '@/features/account/models/OwnReview';
import { CustomerCareRepository } from '@/features/account/services/CustomerCareRepository';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationService } from '@/navigation/NavigationService';
import { openProduct } from '@/navigation/openProduct';
import { isHybris } from '@/root';
import { usePageData } from '@/store/usePageData';
import { useReloadAfterChange } from '@/store/useReloadAfterChange';
import { AccountPage } from '../components/AccountPage';
import { ReviewTile } from '../components/ReviewTile';

const openReviewedProduct = ({ product, productName }: OwnReview) =>
  openProduct({ code: isHybris ? product?.code : product?.id, name: productName }, { from: 'MyReviews' });

/** The shopper's own reviews. */
export function MyReviewsScreen() {
  const { t } = useTranslation();
  const { data: reviews = [], reload, progress } = usePageData(CustomerCareRepository.getReviews);
  const { change } = useReloadAfterChange(reload);
  const askToDelete = ({ id, productName }: OwnReview) =>
    AlertHelper.showAlert(
      t('myAccount:deleteReviewTitle'),
      productName,
      { text: t('common:delete'), onPress: () => change(CustomerCareRepository.deleteReview(id)) },
      { text: t('common:cancel') },
    );

  return (
    <AccountPage title={t('myAccount:myReviews')}>
      <StateAwareComponent
        {...progress}
        renderLoading={<ListSkeleton />}
        empty={reviews.length === 0}
        renderEmpty={
          <EmptyState
            icon="reviews"
            title={t('myAccount:noReviews')}
            text={t('myAccount:noReviewsContent')}
            action={{
              title: t('checkOut:startShopping'),
              onPress: () => NavigationService.navigationToScreen('homeStack', { screen: 'home' }),
            }}
          />
        }
        renderComponent={reviews.map((review) => (
          <ReviewTile
            key={review.id}
            review={review}
            onProductPress={() => openReviewedProduct(review)}
            onDeletePress={() => askToDelete(review)}
          />
        ))}
      />
    </AccountPage>
  );
}
