import { BAR_HEIGHT } from './_bottomBar';

// The column of activities at the left edge, from the top; it ends above what is stacked below it.
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'], 场景: ['主城', '世界'] }}>
        <use
            of="ui://公用节点/节点"
            name="组件_容器"
            left={0}
            top={256}
            bottom={BAR_HEIGHT + 188}
            on={[
                ['场景=世界', { top: 330 }],
                ['手机=横', { top: 12, bottom: 8 }],
            ]}
        />
    </com>
);
