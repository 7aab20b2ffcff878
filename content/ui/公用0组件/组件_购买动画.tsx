// Goods on their way into the bag.
export default (
    <com
        w={92}
        h={92}
        motions={{
            t0: [
                { of: 'show_item', at: 0, ms: 250, scale: [0.6, 1.15], ease: 'cubicOut' },
                { of: 'show_item', at: 250, ms: 750, scale: [1.15, 0.45], ease: 'linear' },
                { of: 'show_item', at: 850, ms: 150, alpha: [1, 0] },
            ],
        }}
    >
        <use of="ui://公用0组件/组件_公用_物品_小" name="show_item" at={[0, 0]} pivot={[0.5, 0.5]} />
    </com>
);
