/** The tactic of a hero in a team; `open` and `locked` are what the pages of 功能未开放 are called. */
export function Tactics({ w, open, locked }: { w: number; open: string; locked: string }) {
    const sign = w * 0.5;
    return (
        <com
            w={w}
            h={w}
            bg="q-empty"
            pages={{ 功能未开放: [open, locked], 空: ['是', '否'] }}
            justify="center"
            align="center"
        >
            <image src="ui://公用0组件/符号_加" w={sign} h={sign} tint="dim" when={`功能未开放=${open} & 空=是`} />
            <image src="ui://公用0组件/符号_锁" w={sign} h={sign} tint="dim" when={`功能未开放=${locked}`} />
            <loader
                name="icon"
                left={w * 0.08}
                right={w * 0.08}
                top={w * 0.08}
                bottom={w * 0.08}
                when={`功能未开放=${open} & 空=否`}
            />
        </com>
    );
}
