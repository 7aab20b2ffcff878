const Page = ({ at }: { at: number }) => (
    <box w={228} h={88}>
        <use
            of="ui://七日任务/按钮_七日_分页"
            name={`按钮${at}`}
            at={[0, 0]}
            picks={`c_page=${at}`}
            on={[[`c_page=${at}` as never, { pages: { 选中: '是' } }]]}
        />
        <text name={`lb_index${at}`} size={24} align="center" outline left={8} right={8} top={28} touchable={false}>
            {'{name} {now}/{total}'}
        </text>
        <use of="ui://公用0组件/组件_红点" right={-4} top={0} touchable={false} when={`红点${at}=有` as never} />
    </box>
);

// A day's two lists of tasks, and its gifts.
export default (
    <com
        w={702}
        h={88}
        dir="row"
        gap={9}
        pages={{ c_page: ['0', '1', '2'], 红点0: ['无', '有'], 红点1: ['无', '有'], 红点2: ['无', '有'] }}
    >
        <Page at={0} />
        <Page at={1} />
        <Page at={2} />
    </com>
);
