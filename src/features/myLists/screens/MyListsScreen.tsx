import { useFocusEffect } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { type ReactElement, type RefObject, useCallback, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { Touchable } from '@/components/button/Touchable';
import { PagedList } from '@/components/list/PagedList';
import { useListing } from '@/components/list/useListing';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { EmptyState } from '@/components/state/EmptyState';
import { FontIcon } from '@/components/text/FontIcon';
import { ListNameForm } from '@/features/favourites/components/ListNameForm';
import { useListSheet } from '@/features/favourites/components/useListSheet';
import type { SavedList } from '@/features/favourites/models/SavedList';
import { ListService } from '@/features/favourites/services/ListService';
import { listCore } from '@/features/favourites/services/listCore';
import { FavouriteSelector } from '@/features/favourites/state/FavouriteSelector';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { ScrollView } from '@/platform/ScrollView';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { GuestInvitation } from '../components/GuestInvitation';
import { ListCard } from '../components/ListCard';
import { ListRecommendations } from '../components/ListRecommendations';

const idOf = ({ guid }: SavedList): string => guid;

interface Props {
  ref: RefObject<FlashListRef<SavedList> | null>;
  onCreatePress: () => void;
  recommendations: ReactElement;
}

function Lists({ ref, onCreatePress, recommendations }: Props) {
  const { t } = useTranslation();
  const { navigate } = useAppNavigation();
  const changes = useSelector(FavouriteSelector.changesOfLists);
  const list = useListing({ idOf, load: ListService.lists });
  const [, loader] = list;
  // Another phone may have changed them, too.
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: whatever changes a list changes this page.
    useCallback(() => {
      loader.refresh();
    }, [loader, changes]),
  );

  const open = ({ guid, displayName: title }: SavedList) => navigate('myViewList', { guid, title });
  return (
    <PagedList
      ref={ref}
      list={list}
      idOf={idOf}
      renderItem={(item) => <ListCard list={item} onPress={open} />}
      footer={recommendations}
      empty={
        <>
          <EmptyState
            icon="add-to-list"
            testIdIcon="icoEmptyFavouritesIcon"
            title={t('myAccount:noMylist')}
            action={{
              title: t('myAccount:createListTitle'),
              onPress: onCreatePress,
              testID: 'bStartShopping',
            }}
          />
          {recommendations}
        </>
      }
      testID="myLists"
    />
  );
}

/** The shopper's named lists. */
export function MyListsScreen() {
  const { t } = useTranslation();
  const { getParent } = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const [isNaming, setNaming] = useState(false);
  const lists = useRef<FlashListRef<SavedList>>(null);
  const listSheet = useListSheet('mylist');
  const recommendations = <ListRecommendations onListPress={listSheet.open} />;
  // Broadleaf has a tab for the lists, in which this page is the first.
  const canGoBack = isHybris && Boolean(getParent()?.canGoBack());

  async function create(name: string) {
    const result = await listCore.create(name);
    if (result.success) {
      setNaming(false);
      lists.current?.scrollToTop();
    }
    return result;
  }
  const plus = (ink: string) => (
    <Touchable
      onPress={() => setNaming(true)}
      hitSlop={12}
      aria-label={t('myAccount:createListTitle')}
      testID="btnNewList"
    >
      <FontIcon name="plus" size={20} color={ink} />
    </Touchable>
  );
  return (
    <ToolbarPage
      title={t('screenTitle:myLists')}
      isFirst={!canGoBack}
      renderRight={isSignedIn ? plus : undefined}
    >
      {isSignedIn ? (
        <Lists ref={lists} onCreatePress={() => setNaming(true)} recommendations={recommendations} />
      ) : (
        <ScrollView contentContainerStyle={styles.page}>
          <GuestInvitation icon="add-to-list" title={t('myAccount:guestMylistView')} />
          {recommendations}
        </ScrollView>
      )}
      <TitledSheet
        isVisible={isNaming}
        onClose={() => setNaming(false)}
        title={t('myAccount:createListTitle')}
        testID="newListSheet"
      >
        <ListNameForm action={t('myAccount:createList')} onSubmit={create} />
      </TitledSheet>
      {listSheet.sheet}
    </ToolbarPage>
  );
}

const styles = createStyles(() => ({ page: { flexGrow: 1 } }));
