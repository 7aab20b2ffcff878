// The player himself; a tap opens his page.
export default (
    <button w={236} h={92} bg="panel" sound="dianji1">
        <use of="ui://公用0组件/组件_玩家头像_小" name="com_playerhead" at={[6, 8]} touchable={false} />
        <text name="text_name" size={24} at={[92, 1]} w={138}>
            守夜人
        </text>
        <text name="text_level" size={24} color="gold" at={[92, 29]} w={138}>
            {'{level}级 {rank}'}
        </text>
    </button>
);
