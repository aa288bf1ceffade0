namespace QvCore.Puzzle.Ingame;

/// <summary>The blocks that a stage lets in, by weight.</summary>
internal sealed class QVBlockGeneratorInfo
{
    private readonly List<QVBlockGenTypeInfo> _genTypeInfos = [];

    /// <summary>Adds an entry; one without a kind or a weight is refused.</summary>
    public bool AddBlockGenTypeInfo(BlockType type, BlockTypeExt ext, float rate)
    {
        if (type == BlockType.None || rate == 0) return false;

        _genTypeInfos.Add(new QVBlockGenTypeInfo(type, ext, rate, QV3MBlockUtil.GetDefaultTurnValue(ext), 1, 0));
        return true;
    }

    public bool IsExistGenInfoByBlockType(BlockType type) => _genTypeInfos.Exists(info => info.BlockType == type);

    public List<QVBlockGenTypeInfo> GetBlockGenTypeContainer() => _genTypeInfos;

    public void Clear() => _genTypeInfos.Clear();
}
