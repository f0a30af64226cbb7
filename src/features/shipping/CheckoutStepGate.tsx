import {
  type ComponentType,
  createContext,
  type ReactNode,
  useContext,
  useEffect,
  useLayoutEffect,
  useState,
} from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import { useLatest } from '@/components/base/useLatest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { LoadingSpinner } from '@/components/state/LoadingSpinner';
import { Skeleton } from '@/components/state/Skeleton';
import { BackPressHandler } from '@/components/toolbar/BackPressHandler';
import { NavToolbar, type NavToolbarProps } from '@/components/toolbar/NavToolbar';
import { StatusBarColor } from '@/components/toolbar/StatusBarColor';
import { I18nService } from '@/i18n/I18nService';
import type { ScreenKey } from '@/navigation/ScreenKey';
import { screenCode } from '@/navigation/screenCode';
import { useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { messageOf } from '@/store/request';
import { shopperOf } from '@/store/shopper';
import { createStyles } from '@/theme/createStyles';
import { closeCheckout } from './closeCheckout';

/** Loads a step's data. If the shopper can't continue, resolves with a function that explains why. */
export type Enter = () => Promise<(() => unknown) | undefined>;

/** True once the screen's code has loaded. Without a connection the shopper stays and sees the reason. */
export async function loadCodeOrAlert(screen: ScreenKey): Promise<boolean> {
  try {
    await screenCode.current()?.(screen);
    return true;
  } catch {
    AlertHelper.error({ title: I18nService.t('common:pageFailed') });
    return false;
  }
}

/** True once the step may open. A refusal closes it, and is explained only if the shopper is still there. */
export function useEnterOrGoBack(enter?: Enter): boolean {
  const navigation = useAppNavigation();
  const [firstEnter] = useState(() => enter);
  const [hasEntered, setEntered] = useState(!enter);
  useEffect(() => {
    let isLeft = false;
    async function runEnter(): Promise<void> {
      const showRefusal = await firstEnter?.().catch(
        (error) => () => AlertHelper.error({ title: apiErrorMessage(messageOf(error)) }),
      );
      if (isLeft) return;
      if (!showRefusal) {
        setEntered(true);
        return;
      }
      const isFocused = navigation.isFocused();
      navigation.goBack();
      if (isFocused) showRefusal();
    }
    runEnter();
    return () => {
      isLeft = true;
    };
  }, [firstEnter, navigation]);
  return hasEntered;
}

/** Closes the step when its shopper changes, as the cart changes too. */
function useCloseOnShopperChange(): void {
  const navigation = useAppNavigation();
  const shopper = useSelector(shopperOf);
  const [firstShopper] = useState(shopper);
  useEffect(() => {
    if (shopper !== firstShopper) closeCheckout(navigation);
  }, [shopper, firstShopper, navigation]);
}

interface Frame {
  title?: string;
  /** Called by the back button. Goes back by default. */
  onBackPress?: () => void;
  isBusy?: boolean;
}

const StepFrameContext = createContext<(frame: Frame) => void>(() => {});

/** Sets the title, back button and spinner around an open step. */
export function useStepFrame({ title, onBackPress, isBusy }: Frame): void {
  const changeFrame = useContext(StepFrameContext);
  const { goBack } = useAppNavigation();
  const latestBackPress = useLatest(onBackPress ?? goBack);
  useLayoutEffect(
    () => changeFrame({ title, isBusy, onBackPress: () => latestBackPress.current() }),
    [changeFrame, title, isBusy, latestBackPress],
  );
}

interface Props {
  title: string;
  Toolbar?: ComponentType<Pick<NavToolbarProps, 'title' | 'displayBackArrow' | 'onBackPress'>>;
  children: ReactNode;
}

/**
 * The frame of a checkout step, which opens at once and shows placeholders until the back end has answered. The toolbar
 * stays mounted meanwhile: if it were replaced, a press at that moment would be lost.
 */
export function CheckoutStepGate({ title, Toolbar = NavToolbar, children }: Props) {
  const navigation = useAppNavigation();
  const [frame, setFrame] = useState<Frame>({});
  useCloseOnShopperChange();
  const hasEntered = useEnterOrGoBack(useParams<'shipping'>().enter);
  const { onBackPress = navigation.goBack } = frame;
  return (
    <View style={styles.screen}>
      <StatusBarColor />
      <BackPressHandler navigation={navigation} onBack={onBackPress} />
      <Toolbar title={frame.title ?? title} displayBackArrow onBackPress={onBackPress} />
      <View style={styles.content}>
        <StepFrameContext value={setFrame}>{hasEntered ? children : <StepSkeleton />}</StepFrameContext>
      </View>
      <LoadingSpinner visible={frame.isBusy} />
    </View>
  );
}

const SKELETON_BLOCKS = [0, 168, 336].flatMap((y) => [
  { x: 16, y: y + 24, width: 200, height: 20, radius: 4 },
  { x: 16, y: y + 60, width: 358, height: 104, radius: 10 },
]);

export const StepSkeleton = () => <Skeleton blocks={SKELETON_BLOCKS} />;

const styles = createStyles(({ colors }) => ({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1, backgroundColor: colors.screenBackgroundColor },
}));
