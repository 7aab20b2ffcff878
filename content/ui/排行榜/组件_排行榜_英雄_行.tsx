import { RankRow } from '../公用0组件/_ranking';

// A hero of somebody, with his skills.
export default (
    <RankRow
        h={112}
        who={<use of="ui://公用0组件/组件_公用_英雄头像框_小" name="com_item_hero" />}
        forceless
        below={
            <column gap={4} self="stretch">
                <text name="文本_英雄" size={24} color="amber" self="stretch">
                    石守桥
                </text>
                <row gap={6} align="center" self="stretch">
                    <image src="icon:swords-emblem" w={24} h={24} tint="amber" />
                    <text name="文本_战力" size={24} color="gold" grow={1}>
                        27048
                    </text>
                </row>
            </column>
        }
    >
        <list name="list" item="ui://公用0组件/组件_公用_技能框_小" dir="row" gap={6} w={288} h={92} />
    </RankRow>
);
