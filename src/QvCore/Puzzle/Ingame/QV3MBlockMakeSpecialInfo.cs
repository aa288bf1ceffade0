namespace QvCore.Puzzle.Ingame;

/// <summary>The special block that a match makes, and the block that turns into it.</summary>
public sealed class QV3MBlockMakeSpecialInfo
{
    public uint TargetMakeSpecialBlockID { get; private set; }

    public BlockType BlockType { get; private set; }

    public BlockTypeExt BlockExtType { get; private set; }

    internal void Set(BlockType type, BlockTypeExt ext)
    {
        BlockType = type;
        BlockExtType = ext;
    }

    internal void SetTargetMakeSpecialBlockID(uint id) => TargetMakeSpecialBlockID = id;
}
