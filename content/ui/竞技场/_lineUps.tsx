/** A place, and where sideways a second column of them begins, and the other side. */
export const [PLACE, SECOND, RIGHT] = [348, 354, 754];

const Side = ({ name }: { name: string }) => (
    <list
        name={name}
        item="ui://公用0组件/组件_上阵英雄"
        dir="wrap"
        gap={10}
        columnGap={SECOND - PLACE}
        w={PLACE}
        self="stretch"
        on={[['手机=横', { w: SECOND + PLACE }]]}
    />
);

/** Two line-ups, place against place. In a wide window each has two columns. */
export const LineUps = () => (
    <row justify="between" grow={1} self="stretch">
        <Side name="list_left" />
        <Side name="list_right" />
    </row>
);
