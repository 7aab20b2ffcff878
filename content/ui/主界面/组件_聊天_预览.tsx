export default (
    <com w={526} h={56} opaque={false}>
        <use of="ui://主界面/组件_聊天_消息" name="组件_消息上一条" left={0} right={0} top={0} alpha={0.7} />
        <use of="ui://主界面/组件_聊天_消息" name="组件_消息最新" left={0} right={0} top={27} />
    </com>
);
