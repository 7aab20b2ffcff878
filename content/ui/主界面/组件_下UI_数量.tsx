import { BAR_PAGES, barOf } from './_bottomBar';

const COUNTED = ['阵营', '副本'];

// The counters over the buttons of the bottom bar.
export default (
    <com w={750} h={1334} pages={BAR_PAGES}>
        {barOf(
            (name) => COUNTED.includes(name) && <use of="ui://主界面/组件_下UI_数量_按钮" name={`按钮_功能_${name}`} />,
        )}
    </com>
);
