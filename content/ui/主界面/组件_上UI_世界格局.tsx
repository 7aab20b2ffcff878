/** The way to how the forces share the world. */
export default (
    <com w={750} h={1334}>
        <box h={56} />
        <row pad={[0, 0, 0, 470]}>
            <use of="ui://主界面/按钮_世界格局" name="按钮_世界格局" />
        </row>
    </com>
);
