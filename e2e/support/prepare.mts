import { findBrowser } from './browser.mts';

// Once, before the journeys run side by side: two of them can't install a browser at the same time.
findBrowser();
