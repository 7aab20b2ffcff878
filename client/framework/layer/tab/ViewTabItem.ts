import { Button } from '#platform/ui/Button';
import type { Com } from '#platform/ui/Com';
import type { Text } from '#platform/ui/text/Text';

/** A button that stands for a tab: shows whether it is selected or locked, and its badge. */
export class ViewTabItem extends Button {
    static readonly __cname: string = 'ViewTabItem';

    override setupAfterAdd(): void {
        super.setupAfterAdd();
        this.resetItem();
    }

    resetItem(): void {
        this.setRedDot(false);
        this.setLock(false);
    }

    setSelectState(on: boolean): void {
        if (this.getController('选中')) turn(this, '选中', on);
        else this.setSelectedPage('状态', on ? '选中' : '未选中');
    }

    setLock(on: boolean): void {
        turn(this, '未开启', on);
    }

    /** With a number the badge tells it; 0 leaves it blank. */
    setRedDot(on: boolean, number?: number): void {
        turn(this, '红点', on);
        const badge = this.tmone<Com | undefined>('组件_红点');
        if (!badge) return;
        turn(badge, '红点', on);
        turn(this, '数字红点', number !== undefined);
        badge.title = number ? String(number) : '';
    }

    /** False when the button has no text. */
    setItemText(text: string): boolean {
        this.title = text;
        return !!this.tmone('title');
    }
    setItemFontSize(size: number): boolean {
        const title = this.tmone<Text | undefined>('title');
        if (title) title.fontSize = size;
        return !!title;
    }
}

/** Layouts name the two pages of such a controller in different ways. */
function turn(com: Com, name: string, on: boolean): void {
    const controller = com.getController(name);
    if (!controller) return;
    const pages = on ? ['yes', '是', '有'] : ['no', '否', '无'];
    controller.selectedPage = pages.find((page) => controller.hasPage(page)) ?? controller.selectedPage;
}
