// Over the battlefield: the chapter that the player is in.
export default (
    <com w={750} h={1334} pages={{ 篇章: ['有', '无'] }} opaque={false}>
        <box h={190} self="stretch">
            <use of="ui://主界面/组件_篇章" name="组件_篇章" at={[8, 99]} when="篇章=有" />
        </box>
    </com>
);
