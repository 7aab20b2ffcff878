// The column of functions at the right edge.
export default (
    <com w={750} h={1334} pages={{ 手机: ['竖', '横'] }}>
        <column right={4} bottom={290} gap={10} on={[['手机=横', { bottom: 12 }]]}>
            <use of="ui://主界面/按钮_侧栏" name="按钮_自动训练" title="自动训练" icon="ui://主界面/功能_训练" />
            <use of="ui://主界面/按钮_侧栏" name="按钮_功能_排行" title="排行" icon="ui://主界面/功能_排行" />
            <use of="ui://主界面/按钮_侧栏" name="按钮_功能_邮件" title="邮件" icon="ui://主界面/功能_邮件" />
            <use of="ui://主界面/按钮_侧栏" name="按钮_功能_战功" title="战功" icon="ui://主界面/功能_战功" />
            <use of="ui://主界面/按钮_侧栏" name="按钮_功能_军衔" title="军衔" icon="ui://主界面/功能_军衔" />
        </column>
    </com>
);
