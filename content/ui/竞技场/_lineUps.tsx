const Side = ({ name }: { name: string }) => (
    <list
        name={name}
        item="ui://公用0组件/组件_上阵英雄"
        dir="wrap"
        gap={10}
        columnGap={6}
        w={348}
        self="stretch"
        on={[['手机=横', { w: 702 }]]}
    />
);

/** Two line-ups, place against place. In a wide window each has two columns. */
export const LineUps = () => (
    <row justify="between" grow={1} self="stretch">
        <Side name="list_left" />
        <Side name="list_right" />
    </row>
);
