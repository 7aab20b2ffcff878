import { expect } from 'vitest';
import type { Com } from '#platform/ui/Com';
import type { Obj } from '#platform/ui/Obj';
import { type Finger, PATIENCE } from './Finger';

interface Spot {
    x: number;
    y: number;
}

/** Milliseconds within which the map has glided to what was tapped, and the server has answered. */
const REST = 1000;

/** The city under a player's finger. Things on it are known by their text, their address or their name. */
export class CityMap {
    constructor(private readonly player: Finger) {}

    /** Waits until there is such a thing; of several, the one next to another, or to the middle of the page. */
    async find(sign: RegExp, next?: RegExp): Promise<Spot> {
        const { x, y } = next ? await this.find(next) : this.middle;
        const search = (): Promise<Spot[]> => this.search(sign);
        await expect.poll(search, { message: String(sign), timeout: PATIENCE }).not.toEqual([]);
        const distance = (spot: Spot): number => Math.hypot(spot.x - x, spot.y - y);
        return (await search()).toSorted((a, b) => distance(a) - distance(b))[0]!;
    }

    private get middle(): Spot {
        const { width, height } = this.player.page.viewportSize()!;
        return { x: width / 2, y: height / 2 };
    }

    private search({ source }: RegExp): Promise<Spot[]> {
        return this.player.page.evaluate((pattern): Spot[] => {
            const { ui } = globalThis;
            const found: Obj[] = [];
            const look = (at: Com & { text?: string }): void => {
                if ([at.text, at.url, at.name].some((sign) => sign?.match(pattern))) {
                    found.push(at.getChild?.('点击区域') ?? at);
                }
                for (let i = 0; i < at.numChildren; i++) look(at.getChildAt(i) as Com);
            };
            look(ui!.resolve('SceneMainCity/') as Com);
            return found.flatMap((one) => {
                const { x, y, width, height, shown } = ui!.at(one)!;
                return shown ? { x: x + width / 2, y: y + height / 2 } : [];
            });
        }, source);
    }

    async tap(sign: RegExp, next?: RegExp): Promise<void> {
        const { x, y } = await this.find(sign, next);
        const { page } = this.player;
        await page.mouse.click(x, y);
        await page.waitForTimeout(REST);
    }

    /** Taps until something has come of it: the map takes no touch before it is fully built. */
    async tapUntil(sign: RegExp, hasCome: () => Promise<boolean>): Promise<void> {
        const tap = async (): Promise<boolean> => {
            await this.tap(sign);
            return hasCome();
        };
        await expect.poll(tap, { message: String(sign), timeout: PATIENCE }).toBe(true);
    }

    /** Selects a building: the map brings it to the middle. */
    async goTo(building: RegExp): Promise<void> {
        await this.tapUntil(building, async () => Math.abs((await this.find(building)).x - this.middle.x) < 50);
    }

    /** Selects a building, and taps one of the buttons that come up around it. */
    async choose(building: RegExp, button: RegExp): Promise<void> {
        await this.tapUntil(building, async () => (await this.search(button)).length > 0);
        await this.tap(button);
    }

    /** Moves the map a little up or down, which takes the buttons below a building away. */
    async push(by = -50): Promise<void> {
        const { mouse } = this.player.page;
        const { x, y } = this.middle;
        await mouse.move(x, y - by);
        await mouse.down();
        await mouse.move(x, y, { steps: 5 });
        // A map that glides on takes the next tap for a wish to stop it.
        await this.player.page.waitForTimeout(REST / 2);
        await mouse.up();
    }
}
