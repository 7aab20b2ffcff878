import { RankRow } from '../公用0组件/_ranking';

// A member who can have a post, or give up the one that he has.
export default (
    <RankRow
        w={604}
        h={108}
        forceless
        place="text_rank"
        name="text_name"
        others="4"
        pages={{ 职务: ['有', '无'], 在线: ['是', '否'], 操作: ['任命', '卸任'] }}
        below={
            <row gap={10} align="center" self="stretch">
                <image src="icon:swords-emblem" w={22} h={22} tint="amber" />
                <text name="text_fight_power" size={24} w={84}>
                    128000
                </text>
                <text name="text_officer" size={24} color="amber" when="职务=有">
                    副总统
                </text>
                <text name="text_online" size={24} color="dim" on={[['在线=是', { color: 'green' }]]} grow={1}>
                    在线
                </text>
            </row>
        }
    >
        <use of="ui://公用0组件/按钮_公用_黄_小" name="btn_appoint" title="任命" when="操作=任命" />
        <use of="ui://公用0组件/按钮_公用_红_小" name="btn_remove" title="卸任" when="操作=卸任" />
    </RankRow>
);
