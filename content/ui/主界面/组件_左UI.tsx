import { BAR_HEIGHT } from './_bottomBar';

// The column of activities at the left edge, from the top; it ends above what is stacked below it.
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'] }}>
        <use
            of="ui://公用节点/节点"
            name="组件_容器"
            left={4}
            top={330}
            bottom={BAR_HEIGHT + 400}
            on={[['手机=横', { top: 12, bottom: 210 }]]}
        />
    </com>
);
