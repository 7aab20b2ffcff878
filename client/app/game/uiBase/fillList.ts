import type { UI } from '#framework/layer/UI';

/** Fills the list of a dialog, which is as tall as its rows need and stays in the middle of the screen. Some say when it is empty. */
export function fillList({ com }: UI, rows: readonly unknown[]): void {
    if (com.getController('列表')) com.setSelectedPage('列表', rows.length ? '有' : '无');
    com.tm('list').update(rows, rows.length);
    com.toCenter();
}
