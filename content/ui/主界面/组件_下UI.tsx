import { BAR_HEIGHT, BAR_PAGES, barOf } from './_bottomBar';
import { COLLECT_GAP } from './_collect';
import { ROUND_WIDTH } from './_round';

// The bar at the lower edge of the main screen, and over its right end what can be collected.
export default (
    <com
        w={750}
        h={1334}
        pages={{ 地图: ['主城', '世界'], 世界: ['有', '无'], size: ['0', '1', '2', '3'], ...BAR_PAGES }}
    >
        <box bg="bar-bottom" left={0} right={0} bottom={0} h={BAR_HEIGHT - 10} />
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
            right={2}
            bottom={0}
            when="地图=主城&世界=有"
        />
        <use
            of="ui://主界面/按钮_地图"
            name="按钮_主城"
            title="主城"
            icon="ui://主界面/功能_主城"
            right={2}
            bottom={0}
            when="地图=世界"
        />
        <list
            name="list"
            item="ui://主界面/按钮_功能_征收"
            gap={COLLECT_GAP}
            dir="row"
            right={0}
            bottom={BAR_HEIGHT + 62}
            w={0}
            h={96}
            on={[1, 2, 3].map((count) => [`size=${count}`, { w: count * (ROUND_WIDTH + COLLECT_GAP) }])}
        />
    </com>
);
