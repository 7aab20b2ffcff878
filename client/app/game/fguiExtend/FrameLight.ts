import { FW } from '#framework/FW';
import type { Com } from '#platform/ui/Com';
import { UIPackage } from '#platform/ui/UIPackage';

/** A light that runs around a widget's frame. The latest call decides, in whatever order lights arrive. */
export class FrameLight {
    private light: Com | undefined;
    private turn = 0;

    constructor(
        private readonly widget: Com,
        /** The child that holds it; a widget without it has no light. */
        private readonly nodeName: string,
    ) {}

    get node(): Com | undefined {
        return this.widget.destroyed ? undefined : this.widget.tmone(this.nodeName);
    }

    async show(address: string): Promise<void> {
        if (this.light?.url === address) return;
        this.hide();
        const { node, turn } = this;
        if (!node) return;
        // What was loaded before is there at once, so that lists may redraw without a flicker.
        const light = UIPackage.item(address)
            ? FW.FairyMgr.createCom(address, 'pool')
            : await FW.FairyMgr.createComAsync(address, 'pool');
        if (!light) return;
        if (turn !== this.turn || this.widget.destroyed) return FW.FairyMgr.deleteObject(light);
        this.light = node.addChild(light);
        light.touchable = false;
        light.setScale(this.widget.width / light.width, this.widget.height / light.height);
        light.transitions[0]?.play(undefined, -1);
    }

    hide(): void {
        this.turn++;
        FW.FairyMgr.deleteObject(this.light);
        this.light = undefined;
    }
}
