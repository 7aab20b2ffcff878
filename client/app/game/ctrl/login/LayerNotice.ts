import type { Com } from '#platform/ui/Com';
import type { Notice } from '#app/game/model/public/ModelPublicData';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

/** What the operators of the server have to say to those who enter. */
export class LayerNotice extends GameLayer.of('ui://登录/组件_公告')<{ notice: Notice }> {
    static override readonly __cname = 'LayerNotice';

    override init({ notice }: { notice: Notice }): void {
        drawNotice(this.com, notice);
    }
}

export const ProxyNotice = GameLayerProxy.of('ProxyNotice', LayerNotice);

/** One row holds the whole text, so that a long one scrolls. */
export function drawNotice(com: Com, { title, content }: Notice): void {
    com.setSelectedPage('type', 'msg');
    com.tm('label1').text = title;
    const list = com.tm('labelList');
    list.initVirtualList(com, (_: number, row: Com, text: string) => {
        row.tm('desc').text = text;
    });
    list.update([content]);
    list.resizeToFit();
    list.scrollTop();
    com.toCenter();
}
