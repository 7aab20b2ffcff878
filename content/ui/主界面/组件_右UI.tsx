/** From one button to the next, to the left and up. */
const [ASIDE, ABOVE] = [100, 96];

/** Each comes with its feature. */
const YET = ['有', '无'];

/** What 更多 folds, from the lowest on; one of the first two stays out. */
const others = [
    { name: '按钮_功能_邮件', title: '邮件', icon: '邮件' },
    { name: '按钮_功能_战功', title: '战功', icon: '战功' },
    { name: '按钮_功能_排行', title: '排行', icon: '排行' },
    { name: '按钮_自动训练', title: '自动训练', icon: '训练' },
] as const;

// The functions at the right edge: a column in the city; in the world the march teams leave room for two above one another.
export default (
    <com
        w={750}
        h={1334}
        pages={{
            手机: ['竖', '横'],
            展开: ['是', '否'],
            场景: ['主城', '世界'],
            军衔: YET,
            更多: YET,
            邮件: YET,
            排行: YET,
            战功: YET,
            自动训练: YET,
        }}
    >
        <column
            right={0}
            bottom={290}
            w={3 * ASIDE}
            h={(others.length + 2) * ABOVE}
            justify="end"
            align="end"
            on={[['手机=横', { bottom: 12 }]]}
        >
            {others.toReversed().map(({ name, title, icon }, i) => (
                <use
                    of="ui://主界面/按钮_侧栏"
                    name={name}
                    title={title}
                    icon={`ui://主界面/功能_${icon}`}
                    when={`${title}=有`}
                    on={[
                        [
                            '场景=世界',
                            {
                                right: (1 + Math.floor((others.length - 1 - i) / 2)) * ASIDE,
                                bottom: ((others.length - 1 - i) % 2) * ABOVE,
                            },
                        ],
                    ]}
                />
            ))}
            <use
                of="ui://主界面/按钮_侧栏"
                name="按钮_功能_更多"
                title="收起"
                icon="ui://主界面/功能_更多"
                when="更多=有"
                on={[['展开=否', { title: '更多' }]]}
            />
            <use
                of="ui://主界面/按钮_侧栏"
                name="按钮_功能_军衔"
                title="军衔"
                icon="ui://主界面/功能_军衔"
                when="军衔=有"
            />
        </column>
        <use
            of="ui://主界面/组件_新闻"
            name="com_popInfo"
            right={4 + ASIDE}
            bottom={290 + 3 * ABOVE}
            on={[['手机=横', { right: 4 + 3 * ASIDE, bottom: 200 }]]}
        />
    </com>
);
