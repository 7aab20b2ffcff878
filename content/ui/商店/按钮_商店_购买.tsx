// Under the price, and above it how often something was bought and can be.
export default (
    <button w={200} h={120} pages={{ 限购: ['有', '无', '条件'] }}>
        <row h={32} gap={8} justify="center" align="center" self="stretch" when="限购=有|条件" keep>
            <text size={24} color="dim" when="限购=有">
                限购
            </text>
            <text name="title" size={24} color="dim">
                0/50
            </text>
        </row>
        <box bg="btn-gold" h={88} self="stretch" />
    </button>
);
