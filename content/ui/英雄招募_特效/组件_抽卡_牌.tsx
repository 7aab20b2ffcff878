const [W, H] = [132, 196];

// One result: it lies face down until it is its turn.
export default (
    <com
        w={W}
        h={H}
        pages={{ 面: ['背', '正'], 光: ['无', '蓝', '紫', '橙', '红'], 新: ['无', '有'] }}
        motions={{
            t0: [
                { of: 'flash', at: 0, ms: 420, scale: [0.4, 1.5], alpha: [1, 0], ease: 'cubicOut' },
                { of: 'front', at: 0, ms: 220, scale: [1.3, 1], alpha: [0.2, 1], ease: 'cubicOut' },
            ],
            t1: [{ at: 0, ms: 200, y: [-60, 0], alpha: [0, 1], ease: 'cubicOut' }],
        }}
    >
        <image
            name="light"
            src="ui://公用皮肤/glow"
            at={[-34, -20]}
            w={200}
            h={210}
            when="面=正 & 光=蓝|紫|橙|红"
            tint="蓝"
            on={[
                ['光=紫', { tint: '紫' }],
                ['光=橙', { tint: '橙' }],
                ['光=红', { tint: '红' }],
            ]}
        />
        <box at={[0, 0]} w={W} h={W} bg="dialog-head" when="面=背" keep>
            <image src="icon:id-card" w={76} h={76} at={[28, 28]} tint="dim" />
        </box>
        <use of="ui://公用0组件/组件_公用_物品_名称" name="front" at={[7, 7]} pivot={[0.5, 0.4]} when="面=正" />
        <image name="flash" src="ui://公用皮肤/glow" at={[-14, -14]} w={160} h={160} pivot={[0.5, 0.5]} alpha={0} />
        <box bg="tag-red" at={[0, 0]} w={58} h={28} when="新=有 & 面=正">
            <text size={24} at={[10, 0]}>
                新
            </text>
        </box>
    </com>
);
