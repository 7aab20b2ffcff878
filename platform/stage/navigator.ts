/** The renderer reads `navigator` when it is loaded, and Node 20 has none. Imported before the renderer. */
(globalThis as { navigator?: object }).navigator ??= { userAgent: 'node', platform: 'node', maxTouchPoints: 0 };
