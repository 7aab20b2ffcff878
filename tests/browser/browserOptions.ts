import type { LaunchOptions } from 'playwright-core';
import { findChromium } from '#tools/findChromium.mjs';

/** The machine's Chromium, drawing with the processor, so that all machines draw alike, and asking nobody outside this one. */
export const browserOptions: LaunchOptions = {
    executablePath: findChromium(),
    args: [
        '--use-angle=swiftshader',
        '--enable-unsafe-swiftshader',
        '--disable-background-networking',
        '--disable-component-update',
        '--disable-quic',
        '--disable-sync',
    ],
};
