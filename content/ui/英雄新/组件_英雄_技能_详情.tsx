import { Dialog, Half } from '../公用0组件/_dialog';

// One skill: what it does, what a higher level adds, who knows it from birth, and what the next level costs.
export default (
    <Dialog
        title="技能详情"
        w={660}
        pages={{
            消耗: ['两种', '一种'],
            可重置: ['否', '是'],
            仅展示: ['否', '是'],
            c_不可升级: ['否', '是'],
            要求类型: ['无', '类型', '四维', '两者'],
            英雄: ['有', '无'],
        }}
    >
        <Half w={604}>
            <row gap={18} align="center" self="stretch">
                <use of="ui://公用0组件/组件_公用_技能框" name="组件_技能_图标" touchable={false} />
                <column gap={8} grow={1}>
                    <row gap={14} align="center">
                        <text name="name" size={32} color="gold" outline>
                            天亮之前
                        </text>
                        <text name="level" size={24} rich>
                            3/10
                        </text>
                    </row>
                    <text name="文本_类型要求" size={24} color="dim" when="要求类型=类型|两者">
                        军事或全能
                    </text>
                    <text name="文本_四维要求" size={24} color="dim" when="要求类型=四维|两者">
                        武力≥70
                    </text>
                </column>
                <use of="ui://公用0组件/按钮_公用_灰_小" name="按钮_重置" title="遗忘" when="可重置=是 & 仅展示=否" />
            </row>
            <column bg="inset" pad={[14, 16, 14, 16]} gap={10} self="stretch">
                <text name="desc1" size={24} wrap lineGap={6} self="stretch">
                    每回合使前军抗性+15%，持续1回合
                </text>
                <text name="desc2" size={24} wrap rich lineGap={6} self="stretch" push>
                    5级时追加：治疗前军
                </text>
                <text name="desc3" size={24} wrap rich lineGap={6} self="stretch" push>
                    10级时追加：攻击敌方前军
                </text>
                <use of="ui://公用0组件/按钮_公用_蓝_小" name="btn_next" title="下一级" self="end" />
            </column>
        </Half>
        <Half w={604}>
            <row gap={16} align="center" self="stretch" when="英雄=有">
                <text size={24} color="dim">
                    自带此技能的英雄
                </text>
                <list
                    name="list_hero"
                    item="ui://公用0组件/组件_公用_英雄头像框_小"
                    dir="row"
                    gap={10}
                    h={92}
                    grow={1}
                />
            </row>
            <column h={190} gap={12} self="stretch" align="center" justify="center" when="仅展示=否">
                <use of="ui://公用0组件/组件_小标题" title="升级消耗" self="stretch" when="c_不可升级=否" />
                <row align="center" justify="between" self="stretch" when="c_不可升级=否">
                    <list
                        name="list_consume"
                        item="ui://英雄新/组件_英雄_消耗"
                        dir="row"
                        gap={10}
                        w={282}
                        h={126}
                        on={[['消耗=一种', { w: 136 }]]}
                    />
                    <use of="ui://公用0组件/按钮_公用_黄_大" name="按钮_升级" title="升级" w={280} />
                </row>
                <text size={24} color="gold" when="c_不可升级=是">
                    已达到最高等级
                </text>
            </column>
        </Half>
    </Dialog>
);
