import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { PillChoice } from '@/components/button/PillChoice';
import { PagedList } from '@/components/list/PagedList';
import { useListing } from '@/components/list/useListing';
import { EmptyState } from '@/components/state/EmptyState';
import { Text } from '@/components/text/Text';
import { LoyaltyGuestJoinSection } from '@/features/loyalty/components/LoyaltyGuestJoinSection';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useTranslation } from '@/i18n/useTranslation';
import { ToolbarPage } from '@/navigation/ToolbarPage';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import type { Position } from '@/platform/PositionTypes';
import { useOptionalData } from '@/store/useOptionalData';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { theme } from '@/theme/theme';
import { OfferRow } from '../components/OfferRow';
import { OfferSearch } from '../components/OfferSearch';
import { offerReports } from '../offerReports';
import { getAllowedPosition } from '../services/getAllowedPosition';
import { OffersService } from '../services/OffersService';
import type { OfferEntry } from '../services/OffersServiceTypes';

const idOf = ({ merchant_id, name }: OfferEntry): string => `${merchant_id} ${name}`;

const ALL = { keyword: '', category: '' };
/** Distance after which the categories hide to make room. */
const FAR = 90;

function Offers() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [filter, setFilter] = useState(ALL);
  // Searching works without categories.
  const categories = useOptionalData(OffersService.getCategories) ?? [];
  const [hasCategories, setHasCategories] = useState(true);
  const position = useRef<Promise<Position | undefined>>(undefined);
  const received = useRef(0);
  const list = useListing<OfferEntry, { items: OfferEntry[]; totalHits: number }>({
    idOf,
    async load(page) {
      position.current ??= getAllowedPosition();
      const place = await position.current;
      const offset = page === 0 ? 0 : received.current;
      const answer = await OffersService.getOffers({ ...filter, offset, position: place });
      const items = answer.outlets ?? [];
      return { items, totalHits: answer.total_records ?? Infinity };
    },
    onResponse(answer, page) {
      received.current = (page === 0 ? 0 : received.current) + answer.items.length;
    },
  });
  const [{ items }, loader] = list;
  const { keyword, category } = filter;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another word or category begins anew.
  useEffect(() => {
    loader.reload({ isEmptied: true });
  }, [loader, keyword, category]);

  const open = ({ merchant_id: merchantId, merchant_name: name, human_location: place }: OfferEntry) => {
    const chosenCategory = categories.find((one) => one.api_name === category);
    offerReports.reportOpening(name, chosenCategory?.analytics_category_name ?? '', keyword);
    navigation.navigate('partnerOfferDetails', { merchantId, place });
  };
  return (
    <>
      <View style={styles.search}>
        <OfferSearch
          keyword={keyword}
          onSearch={(word) => setFilter((last) => ({ ...last, keyword: word }))}
          onCancel={() => setFilter(ALL)}
        />
        {hasCategories && categories.length > 0 && (
          <PillChoice
            choices={categories.map(({ display_name: title, api_name: value, image }) => ({
              value,
              title,
              icon: (
                <Picture
                  source={image}
                  tintColor={value === category ? theme.colors.white : theme.colors.black}
                  style={styles.icon}
                />
              ),
            }))}
            value={category}
            onChange={(name) => setFilter((last) => ({ ...last, category: name === category ? '' : name }))}
            testID="offerCategories"
            pillTestID="btnCategory-"
          />
        )}
      </View>
      <View style={styles.fill}>
        <PagedList
          list={list}
          idOf={idOf}
          renderItem={(entry) => <OfferRow entry={entry} onPress={open} />}
          header={
            <Text type="small" textType="bold" style={styles.count} testID="txtOfferCount">
              {`${items.length} ${t('common:results', { count: items.length })}`}
            </Text>
          }
          onScroll={(top) => {
            if (top > FAR) setHasCategories(false);
            else if (top <= 0) setHasCategories(true);
          }}
          empty={
            <EmptyState
              picture={Images.NoSearchResults}
              title={t('common:searchErrorText')}
              testID="noOffers"
            />
          }
          failure={
            <EmptyState
              picture={Images.entertainerError}
              title={t('common:entertainerErrorMsg')}
              action={{ title: t('common:retry'), onPress: loader.retry, testID: 'btnRetry' }}
              testID="offersFailed"
            />
          }
          testID="partnerOffers"
        />
      </View>
    </>
  );
}

/** Offers of the loyalty programme's partners. */
export function EntertainerListScreen() {
  const { t } = useTranslation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  return (
    <ToolbarPage title={t('screenTitle:tierOffers')} isGrey>
      {isSignedIn ? (
        <Offers />
      ) : (
        <View style={styles.guest}>
          <LoyaltyGuestJoinSection />
        </View>
      )}
    </ToolbarPage>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  search: { gap: 12, paddingVertical: 12, backgroundColor: colors.white },
  icon: { width: 18, height: 18 },
  count: { paddingHorizontal: layout.screenPadding, paddingVertical: 10 },
  fill: { flex: 1 },
  guest: { padding: layout.screenPadding },
}));
