import { Button } from '#platform/ui/Button';
import { hooks } from '#platform/ui/hooks';
import { FW, type Sounds } from '../FW';

/** Lets taps be heard: buttons may have a sound of their own, all else has theirs. */
export const FairyExtend_GButton = {
    init(): void {
        hooks.playTap = (sound) => FW.playTap((sound || Button.defaultSound) as keyof Sounds);
    },
};
