export default (
    <com w={380} h={74} opaque={false}>
        <use of="ui://主界面/按钮_篇章" name="btn_Chapter" at={[0, 0]} />
    </com>
);
