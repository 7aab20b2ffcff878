import type { CmdEquip } from '#protobuf/messages';
import { ModelBehavior } from '#app/game/ModelBehavior';

/** The player's equipment. */
export class ModelEquip extends ModelBehavior {
    static override readonly __cname = 'ModelEquip';

    /** What is being forged, or broken through. Nobody forges yet. */
    getCountDownCmdEquip(): CmdEquip | undefined {
        return undefined;
    }
}
