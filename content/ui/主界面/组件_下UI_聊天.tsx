// What was said last; a tap opens the chat.
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'], 底: ['无', '有'] }}>
        <box left={0} bottom={114} w={606} h={60} on={[['手机=横', { bottom: 8 }]]}>
            <image src="ui://公用皮肤/soft" left={-120} right={-60} top={-26} bottom={-26} when="底=有" />
            <use of="ui://主界面/组件_聊天_预览" name="组件_预览" left={60} right={8} top={2} />
            <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={60} right={0} top={0} bottom={0} />
            <use of="ui://主界面/按钮_聊天" name="按钮_功能_聊天" left={0} top={0} />
        </box>
    </com>
);
