interface RowOptions {
    /** 1 in front, 2 behind. */
    place: 1 | 2;
    kinds: `${'前' | '后'}军类型`;
}

const SOLDIERS = ['步兵', '骑兵', '射手', '战车'] as const;
export const KINDS = [...SOLDIERS];

/** A row of soldiers: their kind, how many are there, and its second general. */
export const SoldierRow = ({ place, kinds }: RowOptions) => {
    const row = place === 1 ? '前军' : '后军';
    return (
        <row bg="inset" h={112} pad={[0, 12, 0, 16]} gap={16} align="center" self="stretch">
            <image
                src="ui://图标_兵种/步兵"
                w={72}
                h={72}
                on={SOLDIERS.slice(1).map((kind) => [`${kinds}=${kind}`, { src: `ui://图标_兵种/${kind}` }])}
            />
            <column grow={1} gap={10}>
                <row gap={10} self="stretch">
                    <text
                        size={24}
                        on={SOLDIERS.slice(1).map((kind) => [`${kinds}=${kind}`, { text: `${row}·${kind}` }])}
                    >
                        {`${row}·步兵`}
                    </text>
                    <text name={`文本_进度${place}`} size={24} grow={1} align="right">
                        600/1200
                    </text>
                </row>
                <use of="ui://战斗编队/进度条_兵力" name={`进度条${place}`} self="stretch" />
            </column>
            <use of="ui://公用0组件/组件_副官" name={`组件_副官${place}`} />
        </row>
    );
};
