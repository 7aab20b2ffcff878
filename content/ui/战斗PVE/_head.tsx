const WIDTH = 262;
const HEAD = 78;
/** What the frame measures before it is scaled, from its upper left corner. */
const FRAME = 92;

/** Who fights on one side, in the corner of the screen. */
export function Fighter({ isLeft }: { isLeft: boolean }) {
    const edge = (distance: number) => (isLeft ? { left: distance } : { right: distance });
    return (
        <com w={WIDTH} h={HEAD} pages={{ state: ['null', 'item'] }} opaque={false}>
            <use
                of="ui://公用0组件/组件_公用_英雄头像框_小"
                name="com_item_hero"
                {...edge(isLeft ? 0 : HEAD - FRAME)}
                top={0}
                scale={HEAD / FRAME}
                when="state=item"
            />
            <use
                of={isLeft ? 'ui://战斗PVE/进度条_生命' : 'ui://战斗PVE/进度条_生命_丧尸'}
                name="组件_进度条"
                {...edge(HEAD + 8)}
                top={42}
                w={WIDTH - HEAD - 12}
                when="state=item"
            />
            <text
                name="文本_生命"
                size={24}
                outline
                align={isLeft ? 'left' : 'right'}
                {...edge(HEAD + 10)}
                top={54}
                w={WIDTH - HEAD - 20}
                when="state=item"
            >
                1,280
            </text>
        </com>
    );
}
