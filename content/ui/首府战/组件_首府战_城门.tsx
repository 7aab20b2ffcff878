/** The capital, or one of its gates: whose it is, and whether it is fought for. */
export default (
    <button w={132} h={128} bg="inset" pages={{ 战况: ['平静', '交战'] }} on={[['战况=交战', { bg: 'inset-lit' }]]}>
        <use of="ui://公用0组件/组件_阵营标志_小" name="com_force" at={[42, 12]} />
        <text name="title" size={24} align="center" left={0} right={0} top={62} outline>
            东门
        </text>
        <text size={24} color="dim" align="center" left={0} right={0} top={94} when="战况=平静">
            平静
        </text>
        <text size={24} color="red" align="center" left={0} right={0} top={94} when="战况=交战">
            交战中
        </text>
    </button>
);
