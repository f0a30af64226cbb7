import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSelector } from 'react-redux';
import { Pill } from '@/components/button/Pill';
import { TextField } from '@/components/form/TextField';
import { PagedList } from '@/components/list/PagedList';
import { useListing } from '@/components/list/useListing';
import { EmptyStateView } from '@/components/state/EmptyStateView';
import { NavToolbar } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { LoyaltyGuestJoinSection } from '@/features/loyalty/components/LoyaltyGuestJoinSection';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { checkLocation, getPosition } from '@/platform/Position';
import type { Position } from '@/platform/PositionTypes';
import { createStyles } from '@/theme/createStyles';
import { OfferRow } from '../components/OfferRow';
import { OffersGateway } from '../services/OffersGateway';
import type { Category, OfferEntry } from '../services/OffersGatewayTypes';

const idOf = ({ merchant_id, name }: OfferEntry): string => `${merchant_id} ${name}`;

/** Nobody is asked here: who has allowed it sees the nearest first. */
const knownPosition = async (): Promise<Position | undefined> =>
  (await checkLocation()) === 'granted' ? getPosition() : undefined;

function Offers() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [keyword, setKeyword] = useState('');
  const [category, setCategory] = useState('');
  const [categories, setCategories] = useState<Category[]>([]);
  const position = useRef<Promise<Position | undefined>>(undefined);
  const received = useRef(0);
  const list = useListing<OfferEntry, { items: OfferEntry[]; totalHits: number }>({
    idOf,
    async load(page) {
      position.current ??= knownPosition().catch(() => undefined);
      const place = await position.current;
      const offset = page === 0 ? 0 : received.current;
      const answer = await OffersGateway.offers({ keyword, category, offset, position: place });
      const items = answer.outlets ?? [];
      received.current = offset + items.length;
      return { items, totalHits: answer.total_records ?? items.length };
    },
  });
  const [, loader] = list;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another word or category begins anew.
  useEffect(() => {
    loader.reload({ isEmptied: true });
  }, [loader, keyword, category]);
  useEffect(() => {
    // Without categories one can still search.
    OffersGateway.categories().then(setCategories, () => undefined);
  }, []);

  const open = ({ merchant_id: merchantId, merchant_name: name }: OfferEntry) =>
    navigation.navigate(routeInStack(RouteNames.partnerOfferDetails, navigation), { merchantId, name });
  return (
    <>
      <View style={styles.search}>
        <SearchField onSearch={setKeyword} />
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.chips}>
          {categories.map(({ display_name: title, api_name: name }) => (
            <Pill
              key={name}
              title={title}
              isActive={name === category}
              onPress={() => setCategory(name === category ? '' : name)}
              testID={`btnCategory-${name}`}
            />
          ))}
        </ScrollView>
      </View>
      <View style={styles.fill}>
        <PagedList
          list={list}
          idOf={idOf}
          renderItem={(entry) => <OfferRow entry={entry} onPress={open} />}
          empty={<EmptyStateView text={t('common:searchErrorText')} testId="noOffers" />}
          testID="partnerOffers"
        />
      </View>
    </>
  );
}

/** Searches when the shopper is done with the word. */
function SearchField({ onSearch }: { onSearch: (keyword: string) => void }) {
  const { t } = useTranslation();
  const [text, setText] = useState('');
  const search = () => onSearch(text.trim());
  return (
    <TextField
      value={text}
      onValueChange={setText}
      label={t('common:entertainerPlaceHolder')}
      returnKeyType="search"
      onSubmitEditing={search}
      onBlur={search}
      testID="txtOfferSearch"
    />
  );
}

/** What the partners of the loyalty programme offer its members. */
export function EntertainerListScreen() {
  const { t } = useTranslation();
  const { goBack } = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <NavToolbar title={t('screenTitle:tierOffers')} displayBackArrow onBackPress={goBack} />
      {isSignedIn ? <Offers /> : <LoyaltyGuestJoinSection />}
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  screen: { flex: 1, backgroundColor: colors.screenBackgroundColor },
  search: { gap: 10, paddingTop: 12, paddingHorizontal: layout.screenPadding, backgroundColor: colors.white },
  chips: { gap: 8, paddingBottom: 12 },
  fill: { flex: 1 },
}));
