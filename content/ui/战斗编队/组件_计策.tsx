/** A place for what is still to come. */
export default (
    <com w={92} h={92} pages={{ 类型: ['计策'] }} opaque>
        <box bg="inset" at={[0, 0]} w={92} h={92} justify="center" align="center" gap={2}>
            <image src="icon:padlock" w={34} h={34} alpha={0.5} />
            <text size={18} color="dim">
                计策
            </text>
        </box>
    </com>
);
