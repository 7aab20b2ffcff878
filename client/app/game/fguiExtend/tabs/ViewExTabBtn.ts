import { ViewTabItem } from '#framework/layer/tab/ViewTabItem';

/** A button that stands for a tab. */
export class ViewExTabBtn extends ViewTabItem {
    static override readonly __cname = 'ViewExTabBtn';

    draw(title: string, isSelected: boolean): void {
        this.setItemText(title);
        this.setSelectState(isSelected);
    }
}
