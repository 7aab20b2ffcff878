import { INPUT_HEIGHT } from './_tab';

// Where the player types.
export default (
    <com w={750} h={INPUT_HEIGHT} bg="bar-bottom" dir="row" pad={[8, 16, 0, 16]} gap={10} align="center">
        <use of="ui://聊天/按钮_表情" name="按钮_表情" />
        <box bg="field" pad={[0, 18, 0, 18]} h={72} justify="center" grow={1}>
            <input name="文本_输入" size={24} h={48} max={50} prompt="说点什么" self="stretch" />
        </box>
        <use of="ui://公用0组件/按钮_公用_黄" name="按钮_发送" title="发送" w={130} />
        <use of="ui://聊天/按钮_屏蔽" name="按钮_屏蔽" />
    </com>
);
