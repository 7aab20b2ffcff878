// What a task asked for is done, or could be done now. It lies over the bars at the top, where no window has its headline.
export default (
    <com
        w={750}
        h={1334}
        opaque={false}
        align="center"
        pages={{ 显示完成: ['是', '否'] }}
        motions={{
            t0: [
                { at: 0, ms: 220, alpha: [0, 1], ease: 'quadOut' },
                { of: 'com_done', at: 180, ms: 260, scale: [2, 1], alpha: [0, 1], ease: 'cubicOut' },
                { at: 2600, ms: 350, alpha: [1, 0], y: [0, -40], ease: 'quadOut' },
            ],
        }}
    >
        <use of="ui://公用节点/组件_通用_全面屏适配" name="组件_通用_全面屏适配" self="stretch" push />
        <box name="banner" bg="banner-win" w={750} h={96} justify="center" align="center">
            <row h={96} gap={18} align="center" when="显示完成=是">
                <text name="text_tip" size={28} rich maxW={520} wrap outline>
                    {'{content}'}
                </text>
                <text name="com_done" fixed size={32} color="gold" pivot={[0.5, 0.5]} outline>
                    已完成
                </text>
            </row>
            <row h={96} align="center" when="显示完成=否">
                <text name="text_tip1" size={28} maxW={620} wrap align="center" outline>
                    您的机枪已达升级条件
                </text>
            </row>
        </box>
    </com>
);
