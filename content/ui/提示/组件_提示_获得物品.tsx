// What a won fight has brought; the next one needn't wait for it.
export default (
    <com
        w={750}
        h={620}
        opaque={false}
        motions={{
            t0: [
                { at: 0, ms: 220, alpha: [0, 1], y: [30, 0], ease: 'cubicOut' },
                { at: 1700, ms: 300, alpha: [1, 0], y: [0, -60], ease: 'quadOut' },
            ],
        }}
    >
        <column bg="toast" self="stretch" pad={[12, 0, 12, 0]} align="center">
            <list
                name="list"
                item="ui://公用0组件/组件_公用_物品_小"
                dir="row"
                gap={12}
                w={612}
                h={92}
                touchable={false}
            />
        </column>
    </com>
);
