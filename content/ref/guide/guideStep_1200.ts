/*
 * Visits the club and leaves the secretary again. The first three steps count 1 to 3; the last two
 * set ids 6 and 7, where counting would give 4 and 5.
 */
import { act, finger, finish, leaveSecretary, save, steps, talk } from './_steps';

export default steps(1200, [
    [talk(1200, 1), save],
    [act('openClub', finger), talk(1200, 2), save],
    [leaveSecretary, save],
    { id: 6, script: [talk(1200, 3), save] },
    { id: 7, script: [finish] },
]);
