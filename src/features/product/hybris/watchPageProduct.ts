/*
 * Connects the shared product watcher to the page's actions and selectors, with handlers for
 * analytics, recommendations and experiments.
 */
import { createProductWatcher } from './createProductWatcher';
import { PageProductActions } from './PageProductActions';
import { PageProductSelector } from './PageProductSelector';
import { pageLoadHandlers } from './pageLoadHandlers';

export const watchPageProduct = createProductWatcher(
  { actions: PageProductActions, ...PageProductSelector },
  pageLoadHandlers,
);
