import { BAR_HEIGHT, GATE_WIDTH } from './_bottomBar';

// What was said last; a tap opens the chat.
export default (
    <com w={750} h={1334}>
        <box left={0} right={GATE_WIDTH} bottom={BAR_HEIGHT - 10} h={60}>
            <box bg="inset-dim" left={-8} right={0} top={0} bottom={0} alpha={0.9} />
            <use of="ui://主界面/组件_聊天_预览" name="组件_预览" left={66} right={12} top={2} />
            <use of="ui://公用1/公用_按钮_空" name="按钮_空" left={0} right={0} top={0} bottom={0} />
            <use of="ui://主界面/按钮_聊天" name="按钮_功能_聊天" left={8} top={6} />
        </box>
    </com>
);
