import { BAR_PAGES, barOf } from './_bottomBar';
import { COLLECT } from './_collect';

/** So many incomes wait. */
const WAITING = [1, 2, 3].map((count): [`size=${number}`, object] => [`size=${count}`, { w: count * COLLECT.w }]);

// The menu along the lower edge of the main screen, the way to the other map, and over that what can be collected.
export default (
    <com
        w={750}
        h={1334}
        pages={{ 地图: ['主城', '世界'], 世界: ['有', '无'], size: ['0', '1', '2', '3'], ...BAR_PAGES }}
    >
        {barOf((name, title) => (
            <use
                of="ui://主界面/按钮_功能"
                name={`按钮_功能_${name}`}
                title={title}
                icon={`ui://主界面/功能_${name}`}
            />
        ))}
        <use
            of="ui://主界面/按钮_地图"
            name="按钮_世界"
            title="世界"
            icon="ui://主界面/功能_世界"
            right={4}
            bottom={0}
            when="地图=主城&世界=有"
        />
        <use
            of="ui://主界面/按钮_地图"
            name="按钮_主城"
            title="主城"
            icon="ui://主界面/功能_主城"
            right={4}
            bottom={0}
            when="地图=世界"
        />
        <list
            name="list"
            item="ui://主界面/按钮_功能_征收"
            dir="row"
            right={12}
            bottom={174}
            w={0}
            h={COLLECT.h}
            on={[['手机=横', { bottom: 150 }], ...WAITING]}
        />
    </com>
);
