export default (
    <com w={538} h={56} justify="center" opaque={false} pages={{ 上一条: ['无', '有'] }}>
        <use of="ui://主界面/组件_聊天_消息" name="组件_消息上一条" self="stretch" alpha={0.7} when="上一条=有" />
        <use of="ui://主界面/组件_聊天_消息" name="组件_消息最新" self="stretch" />
    </com>
);
