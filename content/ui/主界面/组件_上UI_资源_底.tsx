// The strip behind the amounts at the top.
export default (
    <com w={750} h={1334}>
        <column bg="bar" self="stretch">
            <box h={62} />
        </column>
    </com>
);
