/*
 * Builds a 750 by 1400 page whose parts mostly touch its lower edge, and checks which of them
 * grow. The calls build on each other, since each subtracts the growth that the one before stored.
 */
import { expect, test } from 'vitest';
import { Button } from '#platform/ui/Button';
import { Com } from '#platform/ui/Com';
import { Loader } from '#platform/ui/Loader';
import { Picture } from '#platform/ui/Picture';
import { TestStage } from '#platform/ui/testing/TestStage';
import { groundsToGlass } from './groundsToGlass';

const UPRIGHT = { top: 0, right: 0, bottom: 40, left: 0 };

test('grounds along the lower edge run on below the home bar, and what is tapped there stays', async () => {
    await TestStage.start();
    const page = new Com().setSize(750, 1400);
    const part = page.addChild(new Com().setSize(750, 200).setPosition(0, 1200));
    const kids = {
        ground: page.addChild(new Picture().setSize(750, 1400)),
        picture: page.addChild(new Loader().setSize(750, 600).setPosition(0, 800)),
        head: page.addChild(new Picture().setSize(750, 96)),
        sign: page.addChild(new Picture().setSize(80, 80).setPosition(0, 1320)),
        button: page.addChild(new Button().setSize(750, 90).setPosition(0, 1310)),
        footer: part.addChild(new Picture().setSize(750, 200)),
    };
    const heights = (): number[] => Object.values(kids).map(({ height }) => height);
    groundsToGlass(page, UPRIGHT);
    // A repeated call adds nothing: 1440 less the stored 40 is 1400, which still reaches the edge.
    groundsToGlass(page, UPRIGHT);
    // The sign is too narrow and buttons are passed over; the footer grows because its part ends
    // at 1200 + 200 = 1400.
    expect(heights()).toEqual([1440, 640, 96, 80, 90, 240]);
    groundsToGlass(page, { top: 0, right: 60, bottom: 0, left: 60 });
    expect(heights()).toEqual([1400, 600, 96, 80, 90, 200]);
    expect([kids.ground.x, kids.ground.width, kids.button.width]).toEqual([-60, 870, 750]);
});
