import { Badge } from '../公用0组件/_button';

// One of the seven days.
export default (
    <com
        w={94}
        h={88}
        bg="tab-off"
        pages={{
            天数: ['1', '2', '3', '4', '5', '6', '7'],
            选中: ['否', '是'],
            红点: ['无', '有'],
            开启: ['否', '是'],
        }}
        on={[['选中=是', { bg: 'tab-on' }]]}
    >
        <text name="lb_day" size={32} align="center" outline left={4} right={4} top={10}>
            1
        </text>
        <text size={24} color="text" align="center" left={4} right={4} top={54}>
            天
        </text>
        <image src="ui://公用0组件/符号_锁" w={24} h={24} right={4} top={4} tint="dim" when="开启=否" />
        <Badge right={-2} top={-4} />
    </com>
);
