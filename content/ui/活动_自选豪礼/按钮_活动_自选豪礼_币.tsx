import { Badge } from '../公用0组件/_button';

// A coin, and how many the player has: the way to its shop.
export default (
    <button
        w={134}
        h={92}
        bg="side-off"
        on={[['选中=是', { bg: 'side-on' }]]}
        pages={{ 选中: ['否', '是'], 红点: ['无', '有'] }}
        justify="center"
        align="center"
        gap={2}
    >
        <row gap={6} align="center">
            <loader name="icon" w={40} h={40} />
            <text name="文本_数量" size={24}>
                10
            </text>
        </row>
        <text name="title" size={24} color="dim" align="center" on={[['选中=是', { color: 'white' }]]}>
            紫铜币
        </text>
        <Badge right={0} top={0} />
    </button>
);
