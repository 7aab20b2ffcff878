/*
 * Loads a text table and draws it as a title and a list. A subclass names the table in tableOf,
 * initAsync reads its rows into `lines`, and init splits them up, so the rows have to be there
 * first.
 */
import type { Com } from '#platform/ui/Com';
import { DI } from '#app/controller/DI';
import { GamePanel } from '#app/game/uiBase/GamePanel';

interface Line {
    desc: string;
}

/** "一、总则" */
const HEADLINE = /^[一二三四五六七八九十]+、/;

/** A text that players have a right to read. The channel's settings name its table: the title first, then a paragraph a row. */
export abstract class PanelLoginText<Params> extends GamePanel.of('ui://登录/组件_协议')<Params> {
    static override readonly __cname: string = 'PanelLoginText';
    private lines: readonly Line[] = [];

    protected abstract tableOf(params: Params): string | undefined;

    override async initAsync(params: Params): Promise<void> {
        const name = this.tableOf(params);
        const table = name ? DI.Ref.find(name) : null;
        await table?.preloadRef();
        this.lines = (table?.getRefAll() ?? []) as readonly Line[];
        // A missing name, an unknown table and an empty one all end here; init then draws an empty
        // title and no rows.
        if (!this.lines.length) this.error('no text:', name);
    }

    override init(): void {
        const [title, ...lines] = this.lines;
        this.setTitle(title?.desc ?? '');
        this.com.tm('btn_ok').setClick(this.unload, this);
        const list = this.com.tm('list');
        list.initVirtualList(this, this.drawLine);
        list.update(lines);
    }

    private drawLine(_: number, row: Com<'ui://登录/组件_协议_行'>, { desc }: Line): void {
        // '十二、附则' is drawn as a headline, '1、附则' as body text.
        row.setSelectedPage('类型', HEADLINE.test(desc) ? '小标题' : '正文');
        row.tm('desc').text = desc;
    }
}
