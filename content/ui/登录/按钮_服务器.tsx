import { serverLight, serverStates } from './_state';

// The chosen server; a tap opens the list.
export default (
    <button
        w={420}
        h={64}
        bg="pill"
        dir="row"
        pad={[0, 22, 0, 22]}
        gap={12}
        align="center"
        pages={{ 状态: serverStates }}
    >
        {serverLight()}
        <text name="title" size={28} grow={1}>
            长夜一区
        </text>
        <text size={24} color="amber">
            换区
        </text>
    </button>
);
