import { BANK } from './_things';
import { act, finger, finish, steps, talk } from './_steps';

export default steps(3950, [
    [
        talk(3950, 1),
        act('closeUI', { cname: 'MoneyInsufficient' }),
        act('collectBank', { buildingId: BANK, ...finger }),
        finish,
    ],
]);
