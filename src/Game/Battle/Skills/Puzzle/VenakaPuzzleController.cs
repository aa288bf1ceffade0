using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Makes two blocks that sweep their row and two that sweep their column, and fires them together.</summary>
internal sealed class VenakaPuzzleController(PuzzleSkill skill) : FxPuzzleControllerBase(skill)
{
    private const int HorizontalCreateCount = 2;
    private const int VerticalCreateCount = 2;

    private int _made;

    protected override QvPuzzleChunkType ChunkType => QvPuzzleChunkType.Venaka;

    public override void Begin()
    {
        Make(HorizontalCreateCount, BlockTypeExt.VenakaHorizontal, Round(0, 100));
        Make(VerticalCreateCount, BlockTypeExt.VenakaVertical, Round(1, 100));
    }

    public override bool Answer(QVMessagePacket packet)
    {
        if (packet is not QVMsgEndMakeSpecialBlocks { value: (int)MakeSpecialBlockType.Venaka }) return false;
        if (++_made == 2) DestroyBlockExtAll(GetBoardCenter(), BlockTypeExt.VenakaVertical, BlockTypeExt.VenakaHorizontal);
        return true;
    }

    private void Make(int count, BlockTypeExt extType, int strength) => Board.MakeSpecialBlocks(
        count, 0.1f, new SkillBlock(CasterColor, extType) { Value01 = (int)MakeSpecialBlockType.Venaka, Value02 = strength }, Source);
}
