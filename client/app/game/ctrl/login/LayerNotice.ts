import type { Com } from '#platform/ui/Com';
import type { List } from '#platform/ui/list/List';
import type { Notice } from '#app/game/model/public/ModelPublicData';
import { GameLayer } from '#app/game/uiBase/GameLayer';
import { GameLayerProxy } from '#app/game/uiBase/GameLayerProxy';

export class ProxyNotice extends GameLayerProxy<{ notice: Notice }> {
    static override readonly __cname = 'ProxyNotice';
    getUrl(): string {
        return 'ui://登录/组件_公告';
    }
    getUIClass() {
        return LayerNotice;
    }
}

/** What the operators of the server have to say to those who enter. */
export class LayerNotice extends GameLayer<{ notice: Notice }> {
    static override readonly __cname = 'LayerNotice';

    override init({ notice }: { notice: Notice }): void {
        drawNotice(this.com, notice);
    }
}

/** One row holds the whole text, so that a long one scrolls. */
export function drawNotice(com: Com, { title, content }: Notice): void {
    com.setSelectedPage('type', 'msg');
    com.tm('label1').text = title;
    const list = com.tm<List>('labelList');
    list.initVirtualList(com, (_: number, row: Com, text: string) => {
        row.tm('desc').text = text;
    });
    list.update([content]);
    list.scrollTop();
}
