import type { UI } from '#framework/layer/UI';

/** Fills the list of a dialog, which is as tall as its rows need and stays in the middle of the screen. */
export function fillList({ com }: UI, rows: readonly unknown[]): void {
    com.setSelectedPage('列表', rows.length ? '有' : '无');
    com.tm('list').update(rows, rows.length);
    com.toCenter();
}
