/*
 * Wakes up, then warns and talks, saving after each step; only the last step, which removes the
 * warning, finishes.
 */
import { act, finish, save, steps, talk } from './_steps';

export default steps(1000, [
    [act('wakeUp'), save],
    [act('showWarn'), act('camerAtPveEntrance'), act('setGun', { type: 1 }), talk(1000, 1), save],
    [act('setGun', { type: 2 }), talk(1000, 2), act('removeWarn'), finish],
]);
