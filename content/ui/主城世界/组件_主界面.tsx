/** The world fills the whole stage. */
export default (
    <com w={750} h={1334}>
        <use of="ui://主城世界/组件_地图" name="stageCom" self="stretch" grow={1} />
    </com>
);
