// A message: the player's own stand on the right.
export default (
    <com w={702} h={110} opaque={false} pages={{ 方向: ['右', '左'] }}>
        <use of="ui://聊天/组件_聊天_右" name="组件_右" left={0} right={0} top={0} when="方向=右" />
        <use of="ui://聊天/组件_聊天_左" name="组件_左" left={0} right={0} top={0} when="方向=左" />
    </com>
);
