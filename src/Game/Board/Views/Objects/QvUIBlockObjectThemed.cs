using QvCore.Puzzle.Common;

namespace Game.Board.Views.Objects;

/// <summary>A coloured guest of a hero or a mode, of which only the colour changes.</summary>
public abstract class QvUIBlockObjectThemed(BlockTypeExt typeExt) : QvUIBlockObjectBlockBase
{
    public void SetBlockInfo(BlockType blockType) => ShowBlock(blockType, typeExt);
}
