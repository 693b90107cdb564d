import { findChromium } from './chromium';

// By itself, so that the tests needn't wait for it.
findChromium();
