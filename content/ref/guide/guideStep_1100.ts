/*
 * Leads from the first shots through a gun upgrade, the free box and the first hero to the story.
 * The first eight steps save, so that each is kept by itself, and the ninth finishes.
 */
import { FREE_BOX, FIRST_HERO } from './_things';
import { act, delay, finger, finish, save, steps, talk } from './_steps';

/**
 * Step 6 saves before its delay and talk, not after them. Talk numbers jump from 5 to 7, so they
 * don't match the steps.
 */
export default steps(1100, [
    [act('pveActibites', finger), delay(500), talk(1100, 1), save],
    [act('clickGun', { times: 10 }), save],
    [talk(1100, 2), act('levelGun', finger), save],
    [act('clickGun', { times: 10 }), talk(1100, 3), save],
    // The player has the box as soon as it is open.
    [act('openBox', { resId: FREE_BOX, sp: 1, ...finger }), talk(1100, 4), save],
    [act('pveHeroUp', { resId: FIRST_HERO, ...finger }), save, delay(500), talk(1100, 5)],
    [act('clickGun', { times: 10 }), talk(1100, 7), save],
    [act('playGuideStroy', [1, 2]), save],
    [act('playKillSecretary'), finish],
]);
