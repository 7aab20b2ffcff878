// The head of full screens.
export default (
    <com w={750} h={96}>
        <box name="组件_通用_全屏界面标识" w={0} h={0} at={[0, 0]} />
        {/* Pictures behind the screen end at its head, also beside a notch. */}
        <shape fill="dark" left={0} right={0} top={-200} h={200} />
        <box name="img_back" bg="bar" left={0} right={0} top={0} bottom={0} />
        <row h={96} pad={[0, 16, 8, 16]} gap={14} align="center">
            <use of="ui://公用0组件/按钮_返回" name="btn_close" />
            <row name="标题" grow={1} align="center">
                <text name="title" size={36} grow={1} outline>
                    标题
                </text>
            </row>
            <use of="ui://公用0组件/组件_资源栏" name="组件_资源栏" />
        </row>
    </com>
);
