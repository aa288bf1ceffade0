using QvMetaTable.Tables;

namespace QvCore.Custom;

/// <summary>The block that a helper's full gauge brings.</summary>
public sealed class BonusBlockCustomData(BonusBlockData data)
{
    public BonusBlockData Data { get; } = data;

    public BlockType BlockType { get; } = Enum.Parse<BlockType>(data.BlockType ?? "");

    public BlockTypeExt BlockTypeExt { get; } = Enum.Parse<BlockTypeExt>(data.BlockTypeExt ?? "");
}
