import { BAR_PAGES, barOf } from './_bottomBar';

const COUNTED: Readonly<Record<string, string>> = { 阵营: '数量', 副本: '红点' };

// The counters over the buttons of the bottom bar.
export default (
    <com w={750} h={1334} pages={BAR_PAGES}>
        {barOf(
            (name) =>
                name in COUNTED && (
                    <use of={`ui://主界面/组件_下UI_${COUNTED[name]}_按钮`} name={`按钮_功能_${name}`} />
                ),
        )}
    </com>
);
