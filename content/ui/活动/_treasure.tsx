/** Four rewards for so many draws or points, each at the end of its quarter of the bar; drawn by `drawSteps`. */
const [WIDTH, ROOM] = [530, 92];

export const Steps = () => (
    <box w={WIDTH + ROOM} h={172}>
        <use of="ui://公用0组件/进度条_公用_黄" name="bar" at={[10, 102]} w={WIDTH} />
        {[0, 1, 2, 3].map((k) => {
            const x = 10 + ((k + 1) * WIDTH) / 4 - ROOM / 2 - 10;
            return (
                <box at={[x, 0]} w={ROOM} h={172}>
                    <image name={`light${k}`} src="ui://公用皮肤/glow" at={[-24, -24]} w={140} h={140} hidden />
                    <use of="ui://公用0组件/组件_公用_物品_小" name={`reward${k}`} at={[0, 0]} />
                    <text name={`text_rewardNeed${k}`} size={24} color="gold" align="center" at={[0, 138]} w={ROOM}>
                        30
                    </text>
                </box>
            );
        })}
    </box>
);

/** The draws of this run, and what they bring. */
export const Drawn = () => (
    <column bg="panel" self="stretch" align="center" gap={8} pad={[10, 0, 4, 0]}>
        <text name="文本_累计" size={24} rich>
            {'本轮已抽[color=#ffd76e]{num}[/color]次'}
        </text>
        <Steps />
    </column>
);

export const Skip = () => (
    <row h={88} gap={6} align="center">
        <use of="ui://公用0组件/按钮_勾选" name="btn_skip" />
        <text size={24}>跳过动画</text>
    </row>
);

/** Before the open vault, in the middle of the room that a `Tab` has for it. */
export const Wheel = () => (
    <column grow={1} self="stretch" justify="center" align="center">
        <loader src="file:阵营_金库" left={0} right={0} top={0} bottom={0} fit="cover" />
        <box w={620} h={620} on={[['手机=横', { w: 558, h: 558 }]]}>
            <use of="ui://活动/组件_转盘" name="组件_转盘" at={[0, 0]} on={[['手机=横', { scale: 0.9 }]]} />
        </box>
    </column>
);
