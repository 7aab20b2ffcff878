export default (
    <com opaque={false}>
        <use of="ui://主界面/按钮_篇章" name="btn_Chapter" />
    </com>
);
