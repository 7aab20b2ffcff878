import type { Page } from 'playwright-core';
import { expect } from 'vitest';

/** Milliseconds after which something doesn't come any more, however busy the machine is. */
export const PATIENCE = 60_000;

/** Touches and types like a player. Paths name an open screen first: "LayerLogin/按钮_登录". */
export class Finger {
    constructor(readonly page: Page) {}

    /** Waits until something can be seen and stands still, and gives the middle of it. */
    async find(path: string): Promise<{ x: number; y: number }> {
        const at = () => this.page.evaluate((name) => globalThis.ui?.at(name), path);
        let place = await at();
        const settled = async () => {
            const before = place;
            place = await at();
            return before?.x === place?.x && before?.y === place?.y && place;
        };
        await expect.poll(settled, { message: path, timeout: PATIENCE, interval: 100 }).toMatchObject({ shown: true });
        const { x, y, width, height } = place!;
        return { x: x + width / 2, y: y + height / 2 };
    }

    async tap(path: string): Promise<void> {
        const { x, y } = await this.find(path);
        await this.page.mouse.click(x, y);
    }

    /** Replaces what stands in an input. */
    async type(path: string, text: string): Promise<void> {
        await this.tap(path);
        await this.page.keyboard.press('ControlOrMeta+A');
        await this.page.keyboard.type(text);
    }

    /** Waits until a text reads so. */
    async read(path: string, text: string): Promise<void> {
        const read = () => this.page.evaluate((name) => globalThis.ui?.text(name), path);
        await expect.poll(read, { message: path, timeout: PATIENCE }).toBe(text);
    }

    /** Waits until a screen is open, or gone. */
    async screen(name: string, isOpen = true): Promise<void> {
        const isThere = () => this.page.evaluate((one) => !!globalThis.ui?.screens?.().includes(one), name);
        await expect.poll(isThere, { message: name, timeout: PATIENCE }).toBe(isOpen);
    }
}
