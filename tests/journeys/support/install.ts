import { findChromium } from './chromium';

// A script of its own, so that `npm test` can install Chromium while other tests run.
findChromium();
