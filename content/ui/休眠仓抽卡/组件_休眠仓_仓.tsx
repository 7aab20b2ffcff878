const SIDEWAYS = '手机=横';

// A sleep pod: who lies in it, and the button that opens it. In a wide window the pods stand side by side.
export default (
    <com
        w={702}
        h={214}
        bg="panel"
        dir="row"
        pad={[0, 18, 0, 14]}
        gap={16}
        align="center"
        pages={{ 手机: ['竖', '横'], 状态: ['可开启', '未解锁', '已开启'] }}
        on={[[SIDEWAYS, { w: 268, h: 566, dir: 'column', pad: [16, 16, 18, 16], gap: 12 }]]}
    >
        <box w={150} grow={0} self="stretch" on={[[SIDEWAYS, { w: 236, grow: 1 }]]}>
            <image
                src="ui://公用皮肤/glow"
                left={-20}
                right={-20}
                top={0}
                bottom={0}
                alpha={0.4}
                when="状态=可开启|已开启"
            />
            <loader
                src="ui://休眠仓抽卡/休眠仓"
                left={0}
                right={0}
                top={8}
                bottom={8}
                on={[
                    ['状态=未解锁', { alpha: 0.45 }],
                    ['状态=已开启', { src: 'ui://休眠仓抽卡/休眠仓_空' }],
                ]}
            />
        </box>
        <column gap={8} grow={1} on={[[SIDEWAYS, { grow: 0, h: 110, self: 'stretch' }]]}>
            <text name="text_name" size={28}>
                {'{order}号休眠仓'}
            </text>
            <text name="text_desc" size={24} color="dim" wrap self="stretch">
                里面的人还在睡。
            </text>
        </column>
        <list
            name="list_hero"
            item="ui://英雄招募/组件_英雄_招募_卡"
            dir="row"
            w={160}
            h={186}
            when="状态=已开启"
            on={[[SIDEWAYS, { left: 54, top: 70, h: 240 }]]}
        />
        <use of="ui://公用0组件/按钮_公用_黄" name="btn_open" title="唤醒" w={150} when="状态=可开启" />
        <use of="ui://公用0组件/按钮_公用_灰" name="btn_locked" title="未解锁" w={150} when="状态=未解锁" />
    </com>
);
