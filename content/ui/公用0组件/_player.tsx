/** A player's head, with the sign of his force. */
export function PlayerHead({ w }: { w: number }) {
    // The sign hangs 4 over the lower right corner: with w = 100 it is 36 wide and spans 68 to 104
    // both ways.
    const sign = w * 0.36;
    return (
        <com w={w} h={w} pages={{ 阵营: ['无', '有'], 神将: ['否', '是'] }}>
            <loader name="icon_quality" src="ui://公用皮肤/q-white" fit="stretch" at={[0, 0]} w={w} h={w} />
            <loader name="icon" at={[3, 3]} w={w - 6} h={w - 6} />
            <image src="ui://公用皮肤/select" at={[0, 0]} w={w} h={w} when="神将=是" />
            <loader name="icon_force" right={-4} bottom={-4} w={sign} h={sign} when="阵营=有" />
        </com>
    );
}
