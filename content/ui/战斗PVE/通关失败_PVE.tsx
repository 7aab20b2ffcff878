/** The line is lost for now, and these make the next try a better one. */
export default (
    <com
        w={750}
        h={460}
        opaque={false}
        motions={{
            t0: [
                { of: '横幅', at: 0, ms: 240, scale: [1.4, 1], alpha: [0, 1], ease: 'quintOut' },
                { of: '标题', at: 120, ms: 260, scale: [1.6, 1], alpha: [0, 1], ease: 'cubicOut' },
            ],
        }}
    >
        <image name="横幅" src="ui://公用皮肤/banner-lose" at={[0, 20]} w={750} h={150} pivot={[0.5, 0.5]} />
        <image name="标题" src="ui://战斗PVE/防线失守" at={[207, 40]} pivot={[0.5, 0.5]} />
        <column at={[95, 190]} w={560} bg="tip" pad={18} gap={14} align="center">
            <text size={24} color="dim">
                先变强，再来一次
            </text>
            <row gap={14}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_英雄升星" title="英雄升星" w={250} />
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_科技研究" title="科技研究" w={250} />
            </row>
            <row gap={14}>
                <use of="ui://公用0组件/按钮_公用_蓝" name="按钮_装备提升" title="装备提升" w={250} />
                <use of="ui://公用0组件/按钮_公用_黄" name="按钮_福利增强" title="领取福利" w={250} />
            </row>
        </column>
    </com>
);
