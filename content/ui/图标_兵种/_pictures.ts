import { fighters } from '#content/art/figure/fighters';
import { figure } from '#content/art/figure/figure';
import { drawNamed } from '#content/art/sets/named';
import soldier from '#content/ref/soldier';

/** A soldier from the knees up, or his whole machine. */
export default drawNamed('图标_兵种', [soldier], (name) => {
    const fighter = fighters[name!]!;
    const view = 'machine' in fighter ? '34 34 112 112' : 'bike' in fighter ? '46 22 88 88' : '52 24 76 76';
    return {
        width: 120,
        height: 120,
        body: `<svg width="120" height="120" viewBox="${view}">${figure(fighter, 'idle', 0, 'front').body}</svg>`,
    };
});
