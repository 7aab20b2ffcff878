/*
 * Plays fingers on a stage made for tests and checks which clicks, long presses, drags and events
 * `Touches` makes of them. Each test builds the same small window, then presses, moves, lets time
 * pass and releases through `ui`, and reads counters or lists that its listeners fill. The order
 * of these steps matters, as a touch keeps the path it went down on.
 */
import { expect, test } from 'vitest';
import { Button } from '../ui/Button';
import { Com } from '../ui/Com';
import { Obj } from '../ui/Obj';
import { Shape } from '../ui/Shape';
import { TestStage } from '../ui/testing/TestStage';

/** A window with a card in it and a button on the card. */
async function makeWindow() {
    const com = new Com();
    com.setSize(750, 1334);
    const card = com.addChild(new Com()).setSize(300, 300).setPosition(100, 100);
    card.name = 'card';
    const button = card.addChild(new Shape()).setSize(100, 50).setPosition(50, 50);
    button.name = 'button';
    const ui = await TestStage.open(com);
    return { ui, card, button, clicks: ui.countClicks('card.button') };
}

test('a click survives a cover, and a hidden object that is shown again; not a removed one', async () => {
    const { ui, card, button, clicks } = await makeWindow();
    ui.press('card.button');
    // The cover comes after the press, so the release still goes along the button's path; the next
    // tap looks for its target anew and meets the cover.
    const cover = ui.cover();
    ui.release();
    expect(clicks()).toBe(1);
    ui.tap('card.button');
    expect(clicks()).toBe(1);
    cover.destroy();
    ui.press('card.button');
    card.visible = false;
    ui.run(50);
    card.visible = true;
    ui.release();
    expect(clicks()).toBe(2);
    ui.press('card.button');
    // Without its parent the button no longer joins the rest of the path, so only the card and
    // what that lies in are asked for the click.
    button.removeFromParent();
    ui.release();
    expect(clicks()).toBe(2);
});

test('a finger that leaves, or is claimed for a drag, clicks nothing', async () => {
    const { ui, card, clicks } = await makeWindow();
    ui.press('card.button');
    ui.drag(0, 200);
    ui.release();
    card.setOn('touchMove', (touch) => touch.claim(card));
    ui.press('card.button');
    // Some 2.8 pixels are less than the 4 that begin a drag, so it is the card's claim alone that
    // prevents the click.
    ui.drag(2, 2);
    ui.release();
    expect(clicks()).toBe(0);
});

test('a small button is as wide as a finger, unless something else could be meant', async () => {
    const { ui, card, button } = await makeWindow();
    card.opaque = true;
    button.setSize(20, 20).setPosition(250, 20);
    const clicks = ui.countClicks('card.button');
    // The button's middle is at 260, 30 in the card: 35 and 30 pixels off are within the 44 of
    // half a finger, 50 at the next tap are not.
    ui.tap({ x: 100 + 225, y: 100 + 60 });
    expect(clicks()).toBe(1);
    // Too far, and on something that takes taps itself.
    ui.tap({ x: 100 + 210, y: 100 + 60 });
    // Counting its clicks makes the card take taps, so the point that went to the button before
    // now stays with the card.
    const others = ui.countClicks('card');
    ui.tap({ x: 100 + 225, y: 100 + 60 });
    expect([clicks(), others()]).toEqual([1, 1]);
});

test('events go down to those who capture and up to the others, until one stops them', async () => {
    const { ui, card, button, clicks } = await makeWindow();
    const seen: string[] = [];
    ui.stage.root.setOn('touchBegin', () => seen.push('capture'), undefined, true);
    ui.stage.root.setOn('touchBegin', () => seen.push('map'));
    card.setOn('touchBegin', () => seen.push('card'));
    button.setOn('touchBegin', (touch) => {
        seen.push('button');
        // Ends this one event on its way up, before `card` and `map`; the click is sent apart from
        // it and still comes.
        touch.stop();
    });
    ui.tap('card.button');
    expect([seen, clicks()]).toEqual([['capture', 'button'], 1]);
    const screen = {};
    card.setOn('touchBegin', () => seen.push('late'), screen);
    // The listener belongs to `screen`, and is no longer called once that is destroyed.
    Object.assign(screen, { destroyed: true });
    seen.length = 0;
    ui.tap({ x: 380, y: 380 });
    expect(seen).toEqual(['capture', 'card', 'map']);
});

test('a long press calls at the end of a tap, or again and again while held', async () => {
    const { ui, button } = await makeWindow();
    let calls = 0;
    button.setLongPress(() => calls++);
    ui.tap('card.button');
    expect(calls).toBe(1);
    ui.press('card.button');
    ui.run(380);
    expect(calls).toBe(1);
    // 680 ms in all: the calls at 400, 520 and 640 make three more.
    ui.run(300);
    expect(calls).toBe(4);
    button.setLongPress(() => {});
    ui.run(300);
    ui.release();
    expect(calls).toBe(4);
});

test('what is held may come to an end, or be gone, before the finger leaves', async () => {
    const { ui, card } = await makeWindow();
    const button = card.addChild(new Button()).setSize(100, 50);
    button.name = 'held';
    let calls = 0;
    button.setLongPress(() => calls++);
    ui.press('card.held');
    ui.run(420);
    expect(calls).toBe(1);
    ui.stage.touches.stopHolding();
    // The next call was due at 520 ms; now neither the time nor the release brings one.
    ui.run(1000);
    ui.release();
    expect(calls).toBe(1);
    ui.press('card.held');
    ui.run(420);
    expect(calls).toBe(2);
    card.destroy();
    // The path holds destroyed objects by now, and letting go must pass over them without an
    // error.
    ui.release();
});

test('simulated taps reach what is covered, scaled and turned', async () => {
    const { ui, card, button, clicks } = await makeWindow();
    ui.cover();
    card.setPivot(0.5, 0.5).setScale(0.5);
    card.rotation = 90;
    ui.stage.touches.simulateClick(button);
    const { x, y } = button.localToGlobal(99, 1);
    ui.stage.touches.simulateClickAt(x, y, card);
    expect(clicks()).toBe(2);
    expect(button.globalToLocal(x, y).x).toBeCloseTo(99);
});

test('a dragged object follows the finger within its bounds; a trembling finger still taps', async () => {
    const { ui, card, button, clicks } = await makeWindow();
    button.draggable = true;
    button.dragBounds = { x: 0, y: 0, width: 300, height: 300 };
    const events: string[] = [];
    for (const type of ['dragBegin', 'dragEnd'] as const) button.setOn(type, () => events.push(type));
    ui.press('card.button');
    ui.drag(2, 1, 1);
    ui.release();
    expect(clicks()).toBe(1);
    card.setScale(0.5);
    ui.press('card.button');
    ui.drag(20, 10);
    // With the card at half size, 20 and 10 on the stage are 40 and 20 in the card: 50 + 40 and 50
    // + 20. The pull after this ends at the bounds, 300 - 100 = 200.
    expect([button.x, button.y]).toEqual([90, 70]);
    ui.drag(500, 0);
    ui.release();
    expect([button.x, events, clicks()]).toEqual([200, ['dragBegin', 'dragEnd'], 1]);
});

test('a small button shrinks around its middle under the finger, and stands as before afterwards', async () => {
    const { ui, card } = await makeWindow();
    const button = card.addChild(new Button()).setSize(100, 50).setScale(0.5);
    button.name = 'small';
    button.opaque = true;
    const middle = (): object => button.node.toGlobal({ x: 50, y: 25 });
    const before = middle();
    ui.press('card.small');
    // Pressed, it has 0.95 of its own scale of 0.5; shrinking around a corner would move the
    // middle.
    expect([button.node.scale.x, middle()]).toEqual([0.475, before]);
    ui.release();
    expect([button.node.scale.x, middle()]).toEqual([0.5, before]);
});

test('a button that was dragged is let go with the finger', async () => {
    const { ui, card } = await makeWindow();
    const button = card.addChild(new Button()).setSize(100, 50);
    button.name = 'moving';
    button.draggable = true;
    ui.press('card.moving');
    ui.drag(30, 0);
    // The claim for a drag lets go of the path except for what is dragged, so the button stays
    // small until the touch ends.
    expect(button.node.scale.x).toBeLessThan(1);
    ui.release();
    expect(button.node.scale.x).toBe(1);
});

test('nothing remains of what has ended', async () => {
    // Compared with the count from before, as objects of earlier tests may still be in it.
    const before = Obj.alive;
    const { ui } = await makeWindow();
    expect(ui.leftovers().moving).toBe(0);
    ui.stage.root.destroy();
    expect(Obj.alive).toBe(before);
});
