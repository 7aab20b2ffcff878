const KINDS = ['钻石城', '物资站', '要塞', '城镇', '据点'];

/** How many cities a force holds, by their kind. */
export default (
    <com w={702} h={96} bg="inset" pages={{ 本阵营: ['否', '是'] }} on={[['本阵营=是', { bg: 'inset-lit' }]]}>
        <use of="ui://公用0组件/组件_阵营标志_小" name="com_force_tag" at={[16, 24]} />
        <text name="text_force" size={24} at={[76, 16]} w={150}>
            青禾同盟
        </text>
        <text name="text_all" size={24} color="amber" at={[76, 52]} w={150}>
            {'共{num}城'}
        </text>
        {KINDS.map((kind, i) => [
            <text size={24} color="dim" align="center" at={[230 + 92 * i, 18]} w={88}>
                {kind}
            </text>,
            <text name={`text_${i + 3}`} size={24} align="center" at={[230 + 92 * i, 48]} w={88}>
                12
            </text>,
        ])}
    </com>
);
