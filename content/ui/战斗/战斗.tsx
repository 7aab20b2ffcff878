import type { Element } from '#tools/ui/markup';

/** A side of the head: its sign, its heroes who are left, who they are, and what helps them. */
function Side({ side }: { side: '攻击方' | '防守方' }): Element[] {
    const isLeft = side === '攻击方';
    const place = (distance: number) => (isLeft ? { left: distance } : { right: distance });
    return [
        <loader name={isLeft ? 'icon_force1' : 'icon_force2'} {...place(14)} top={10} w={60} h={60} />,
        <text
            name={isLeft ? '文本_部队_总数_左' : '文本_部队_总数_右'}
            size={32}
            outline
            align={isLeft ? 'left' : 'right'}
            {...place(84)}
            top={18}
            w={90}
        >
            8
        </text>,
        <list
            name={`${side}阵容`}
            item="ui://战斗/组件_战斗_阵容"
            dir="row"
            gap={6}
            {...place(12)}
            top={92}
            w={270}
            h={50}
        />,
        <use of="ui://公用0组件/组件_战术_小" name={`${side}战术优势`} {...place(300)} top={88} scale={0.85} />,
        <list
            name={`${side}加成`}
            item={isLeft ? 'ui://战斗/组件_战斗_加成_左' : 'ui://战斗/组件_战斗_加成_右'}
            dir="column"
            gap={2}
            {...place(14)}
            top={150}
            w={190}
            h={76}
        />,
    ];
}

const button = (name: string, icon: `icon:${string}`, title: string) => (
    <use of="ui://战斗/按钮_战斗" name={name} icon={icon} title={title} />
);

/** Everything over a battlefield. */
export default (
    <com
        w={750}
        h={1334}
        pages={{
            手机: ['竖', '横'],
            类型: ['其它', '城池', '副本', '竞技场', '入侵', '王者争霸', '擂台'],
            直播: ['否', '是'],
        }}
    >
        <box h={230} self="stretch">
            <image src="ui://公用皮肤/bar" left={0} right={0} top={0} h={84} />
            {Side({ side: '攻击方' })}
            {Side({ side: '防守方' })}
            <column left={0} right={0} top={12} align="center">
                <text
                    size={24}
                    color="amber"
                    outline
                    align="center"
                    w={300}
                    h={38}
                    on={[
                        ['类型=城池', { text: '城池争夺' }],
                        ['类型=副本', { text: '英雄遗迹' }],
                        ['类型=竞技场', { text: '竞技场' }],
                        ['类型=入侵', { text: '入侵' }],
                        ['类型=王者争霸', { text: '王者争霸' }],
                        ['类型=擂台', { text: '擂台' }],
                    ]}
                >
                    战斗
                </text>
                <use of="ui://战斗/进度条_战斗_部队数" name="进度条_战斗_部队数" />
            </column>
        </box>

        <column left={0} right={0} top={330} align="center" on={[['手机=横', { top: 150 }]]}>
            <column name="组件_回合提示" w={400} h={64} bg="toast" justify="center">
                <text name="文本_回合" size={32} color="gold" outline align="center" self="stretch">
                    第1回合
                </text>
            </column>
        </column>

        {/* Above the chat. */}
        <use
            of="ui://战斗/组件_技能提示_左"
            name="组件_技能提示_左"
            left={0}
            bottom={250}
            on={[['手机=横', { bottom: 320 }]]}
        />
        {/* Below the enemy's card. */}
        <column right={0} top={0} bottom={0} w={420} pad={[270, 0, 0, 0]} justify="center">
            <use of="ui://战斗/组件_技能提示_右" name="组件_技能提示_右" />
        </column>

        <row name="back" left={12} bottom={20}>
            <use of="ui://公用0组件/按钮_返回" name="按钮_返回" />
        </row>
        <row left={92} bottom={14} gap={10} align="end">
            <use of="ui://战斗/组件_战斗_已方" name="组件_英雄_已方_1" />
            <list name="list" item="ui://战斗/组件_战斗_已方" dir="row" gap={8} w={336} h={96} />
        </row>
        <row right={12} bottom={14} gap={10}>
            <row name="rank">{button('按钮_歼敌榜', 'icon:podium', '歼敌榜')}</row>
            <row when="类型=城池">{button('按钮_快速战斗', 'icon:drum', '擂鼓')}</row>
            <row when="直播=否">{button('按钮_下一战', 'icon:fast-forward-button', '下一战')}</row>
            <row when="直播=否">{button('按钮_跳过', 'icon:next-button', '跳过')}</row>
        </row>
    </com>
);
