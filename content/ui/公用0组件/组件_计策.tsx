/** A place for what is still to come. */
export default (
    <com w={190} h={92} pages={{ 类型: ['计策'] }} opaque>
        <row gap={14} align="center" w={190} h={92}>
            <box bg="q-empty" w={92} h={92} justify="center" align="center">
                <image src="ui://公用0组件/符号_锁" w={46} h={46} tint="dim" />
            </box>
            <column gap={4} grow={1}>
                <text size={24}>计策</text>
                <text size={24} color="dim">
                    未开放
                </text>
            </column>
        </row>
    </com>
);
