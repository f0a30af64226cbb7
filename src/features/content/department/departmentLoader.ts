import { isMissing } from '@/api/isMissing';
import { isOffline } from '@/api/isOffline';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { I18nService } from '@/i18n/I18nService';
import { writeModel } from '@/models/model';
import { QueueItService } from '@/navigation/QueueItService';
import { pause } from '@/platform/pause';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { observable } from '@/utils/observable';
import { withExtra } from '@/utils/withExtra';
import { AmpliencePageType } from '../models/AmpliencePageType';
import type { CMSPage } from '../models/CMSPage';
import { Department } from '../models/Department';
import { CmsPageService } from '../services/CmsPageService';
import { preloadRailProducts } from '../services/railProducts';
import { chooseDepartmentUrl, departmentIdOf, departmentUrl, findButton } from './departments';
import { loadDepartments } from './loadDepartments';

export interface DepartmentState {
  /** True while nothing of the selected department can be shown. */
  loading: boolean;
  /** The page stays on the screen while it is loaded again. */
  isRefreshing: boolean;
  /** Text in place of a page that failed to load. */
  loadError: string;
  departmentList: Department;
  /** The selected department's address. */
  slotName: string;
  /** The selected department's page. */
  cmsData?: CMSPage;
}

export interface DepartmentHost {
  /** Type of the shown page. */
  pageType: string;
  /** An entry of the list may be a link to any page. */
  openLink: (url: string) => void;
  /** Called when a department is opened, before its page has loaded. */
  onOpen?: (url: string, id: string) => void;
  onShown?: (id: string) => void;
}

const failureText = (): string => I18nService.t(isOffline() ? 'common:offline' : 'common:genericError');

/** The state while another department loads. */
const loadingState = (url: string): Partial<DepartmentState> => ({
  slotName: url,
  cmsData: undefined,
  loading: true,
  isRefreshing: false,
  loadError: '',
});

const hasList = (): boolean => isHybris || ConfigHelper.hasDepartmentListing();

const isListAndPageAtOnce = (): boolean =>
  isHybris ? ConfigHelper.isHomeAmplienceParallelEnabled() : ConfigHelper.isParallelDeptCallEnabled();

const storedDepartment = async (): Promise<string> =>
  (await LocalStorage.get<string>(LocalStorageKeys.defaultDepartment)) ?? '';

/** The department of the last visit, or else the shop's default. */
const firstDepartment = async (): Promise<string> =>
  (await storedDepartment()) || ConfigHelper.getFallbackDepartment();

/** Asks for the first data of the home page before the shopper is known. */
export async function preloadHome(): Promise<void> {
  // A busy shop lets shoppers in one after another.
  if (QueueItService.isGuarded('home')) return;
  if (hasList()) CmsPageService.preloadDepartmentList();
  if (!isListAndPageAtOnce()) return;
  const pageType = AmpliencePageType.AmplienceDepartmentPage;
  const pageId = departmentIdOf(departmentUrl(await firstDepartment()));
  const page = await CmsPageService.preloadDepartmentPage({ pageId, pageType });
  if (page) preloadRailProducts(page);
}

/**
 * Loads the list of departments and the page of the selected one, for every screen with a department menu. The
 * selection is kept on the phone, so that the next visit begins with it.
 */
export function departmentLoader(host: DepartmentHost) {
  const state = observable<DepartmentState>({
    loading: true,
    isRefreshing: false,
    loadError: '',
    departmentList: new Department(),
    slotName: '',
  });
  const ignoreEarlier = lateResponseGuard();

  const setState = (change: Partial<DepartmentState>): void => state.set({ ...state.get(), ...change });

  /** A shown page stays when reloading it fails. */
  function showFailure(error: unknown): void {
    Logger.warn('Loading a department failed', error);
    const isShown = state.get().cmsData !== undefined;
    if (isShown) AlertHelper.error({ message: failureText() });
    setState({
      loading: false,
      isRefreshing: false,
      loadError: isShown ? '' : I18nService.t('common:pageFailed'),
    });
  }

  async function loadList(isAnew = false): Promise<void> {
    const departmentList = hasList() ? await loadDepartments(isAnew) : state.get().departmentList;
    if (departmentList !== state.get().departmentList) setState({ departmentList });
  }

  const loadPage = (url: string): Promise<CMSPage> =>
    CmsPageService.getDepartmentCMSPage({ pageId: departmentIdOf(url), pageType: host.pageType });

  /** Reports and stores the opened department, even if its page then fails to load. Not called for a refresh. */
  function rememberDepartment(url: string): void {
    const id = departmentIdOf(url);
    // Reports name it as its tab does.
    AnalyticsUtils.setSelectedDepartment(findButton(state.get().departmentList, url)?.type || id);
    host.onOpen?.(url, id);
    // Without a menu, only the first launch chooses. Who hasn't chosen there follows the shop.
    if (ConfigHelper.isThemeSupport) LocalStorage.set(LocalStorageKeys.defaultDepartment, url);
  }

  async function showDepartment(url: string, isCurrent: () => boolean, page = loadPage(url)): Promise<void> {
    if (!state.get().isRefreshing) rememberDepartment(url);
    const cmsData = await page;
    // Sent before rendering, which blocks everything else.
    if (isCurrent()) preloadRailProducts(cmsData);
    await pause(0);
    if (!isCurrent()) return;
    setState({ cmsData, loading: false, isRefreshing: false, loadError: '' });
    host.onShown?.(departmentIdOf(url));
  }

  /**
   * Opens the wanted department, or the first one if editors have deleted it. A missing category page doesn't mean
   * that.
   */
  async function showExistingDepartment(url: string, isCurrent: () => boolean, earlyPage?: Promise<CMSPage>) {
    const { departmentList, slotName } = state.get();
    const openedUrl = chooseDepartmentUrl(departmentList, url);
    if (openedUrl !== slotName) setState(loadingState(openedUrl));
    if (!openedUrl) throw new Error('There is no department');
    try {
      await showDepartment(openedUrl, isCurrent, openedUrl === url ? earlyPage : undefined);
    } catch (error) {
      const isDeleted = isMissing(error) && host.pageType === AmpliencePageType.AmplienceDepartmentPage;
      const fallbackUrl = isDeleted && isCurrent() ? chooseDepartmentUrl(departmentList, url, openedUrl) : '';
      if (!fallbackUrl) throw error;
      setState(loadingState(fallbackUrl));
      await showDepartment(fallbackUrl, isCurrent);
    }
  }

  /** Loads the list, and in parallel the page that is most likely wanted. */
  async function loadListAndPage(urlOrId: string, isAnew = false): Promise<void> {
    const isCurrent = ignoreEarlier();
    const url = urlOrId && departmentUrl(urlOrId);
    const earlyPage = url && isListAndPageAtOnce() ? loadPage(url) : undefined;
    // Without it, there is no way to another department.
    const list = loadList(isAnew).catch(() => loadList());
    try {
      // The page needs the list for its tabs only. Once it is there, it doesn't wait for them.
      await Promise.race([list, withExtra<unknown, void>(earlyPage ?? list, list)])
        .catch(() => list)
        .catch(() => {});
      if (!isCurrent()) return;
      await showExistingDepartment(url, isCurrent, earlyPage);
    } catch (error) {
      if (isCurrent()) showFailure(error);
    }
  }

  /** Opens a department; any other address opens as a link and leaves the screen as it is. */
  async function openDepartment(url: string): Promise<void> {
    if (!departmentIdOf(url)) {
      host.openLink(url);
      return;
    }
    const isCurrent = ignoreEarlier();
    setState(loadingState(url));
    try {
      await showDepartment(url, isCurrent);
    } catch (error) {
      if (isCurrent()) showFailure(error);
    }
  }

  return {
    getState: state.get,
    subscribe: state.subscribe,
    openFirstDepartment: async (): Promise<void> => loadListAndPage(await firstDepartment()),
    async onDepartmentMenuPress(url: string): Promise<void> {
      // The time of the choice decides how long the app opens on this department.
      if (departmentIdOf(url)) ConfigHelper.saveTimestamp();
      await openDepartment(url);
    },
    /** Opens the department that was selected on the other page: home and shop share the selection. */
    async openSharedDepartment(): Promise<void> {
      // It may have failed before.
      await loadList().catch(() => {});
      const url = findButton(state.get().departmentList, await storedDepartment())?.linkUrlText;
      if (url && url !== state.get().slotName) await openDepartment(url);
    },
    async refresh(): Promise<void> {
      // A department that hasn't loaded yet needs no refresh.
      if (!state.get().slotName) return;
      setState({ isRefreshing: true });
      await loadListAndPage(state.get().slotName, true);
    },
    /** Loads the page again, say after a sign-in. Most often it is the same, and then nothing changes. */
    async reloadPage(): Promise<void> {
      const { slotName, cmsData: shownPage } = state.get();
      if (!slotName) return;
      if (!shownPage) {
        await loadListAndPage(slotName);
        return;
      }
      const isCurrent = ignoreEarlier();
      const cmsData = await loadPage(slotName).catch(() => shownPage);
      const isSame = JSON.stringify(writeModel(cmsData)) === JSON.stringify(writeModel(shownPage));
      if (isCurrent()) setState({ cmsData: isSame ? shownPage : cmsData, isRefreshing: false });
    },
    async onRetryPress(): Promise<void> {
      setState({ loading: true, loadError: '' });
      await loadListAndPage(state.get().slotName || (await firstDepartment()));
    },
    /** Ignores pending answers from now on. */
    close(): void {
      ignoreEarlier();
    },
  };
}

export type DepartmentLoader = ReturnType<typeof departmentLoader>;
