import { placeOf } from './_bottomBar';

// The counters over the buttons of the bottom bar.
export default (
    <com w={750} h={1334}>
        <use of="ui://主界面/组件_下UI_数量_按钮" name="按钮_功能_阵营" {...placeOf('阵营')} />
        <use of="ui://主界面/组件_下UI_数量_按钮" name="按钮_功能_副本" {...placeOf('副本')} />
    </com>
);
