import { Button } from '#platform/ui/Button';
import { FW, type Sounds } from '../FW';

/** Gives buttons their click sound. */
export const FairyExtend_GButton = {
    init(): void {
        Button.playSound = (key) => FW.playTap(key as keyof Sounds);
    },
};
