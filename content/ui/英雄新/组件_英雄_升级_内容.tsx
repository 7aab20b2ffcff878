const BOOKS = [1, 2, 3, 4];

// The way to the next level, and the books that there are for it.
export default (
    <com
        w={750}
        opaque={false}
        motions={{
            t0: [
                { of: 'level', at: 0, ms: 260, scale: [1.5, 1], ease: 'cubicOut' },
                { of: 'light', at: 0, ms: 80, alpha: [0, 0.8] },
                { of: 'light', at: 80, ms: 420, alpha: [0.8, 0] },
            ],
        }}
    >
        <column pad={[20, 36, 22, 36]} gap={18}>
            <box h={40} self="stretch">
                <image name="light" src="ui://公用皮肤/banner-win" left={40} right={40} top={-12} h={84} alpha={0} />
                <text
                    name="level"
                    size={32}
                    color="gold"
                    rich
                    outline
                    align="center"
                    left={0}
                    right={0}
                    top={0}
                    pivot={[0.5, 0.5]}
                >
                    {'等级 {level}/{maxLevel}'}
                </text>
            </box>
            <box h={34} self="stretch">
                <use of="ui://英雄新/进度条_经验" name="进度条_经验" left={0} right={0} top={0} />
                <text name="文本_经验值" size={24} outline align="center" left={0} right={0} top={4}>
                    1200/4980
                </text>
            </box>
            <column gap={10}>
                <list
                    name="list_item"
                    item="ui://英雄新/组件_英雄_升级_道具"
                    dir="row"
                    gap={14}
                    h={196}
                    self="stretch"
                />
                <row gap={14}>
                    {BOOKS.map((place) => (
                        <use
                            of="ui://公用0组件/按钮_公用_绿_小"
                            name={`按钮_使用${place}`}
                            title="使用"
                            w={159}
                            h={84}
                        />
                    ))}
                </row>
            </column>
        </column>
    </com>
);
