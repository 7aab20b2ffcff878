/** The way to how the forces share the world. */
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'] }}>
        <use of="ui://主界面/按钮_世界格局" name="按钮_世界格局" right={4} top={54} on={[['手机=横', { top: 8 }]]} />
    </com>
);
