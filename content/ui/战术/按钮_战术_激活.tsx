// Uses a tactic, or no longer does.
export default (
    <button w={180} h={88} pages={{ select: ['up', 'down'] }} justify="center" align="center">
        <box w={180} h={72} at={[0, 8]} bg="btn-gold" on={[['select=down', { bg: 'btn-dark' }]]} />
        <text size={28} outline when="select=up">
            使用
        </text>
        <text size={28} outline when="select=down">
            取消
        </text>
    </button>
);
