import { Button } from '#platform/ui/Button';
import { FW } from '../FW';

/** Gives buttons their click sound. */
export const FairyExtend_GButton = {
    init(): void {
        Button.playSound = (key) => FW.playSound(key);
    },
};
