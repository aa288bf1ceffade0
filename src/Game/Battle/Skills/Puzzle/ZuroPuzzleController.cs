using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Strengthens blocks of the hero's colour and makes two moves for the player.</summary>
internal sealed class ZuroPuzzleController(PuzzleSkill skill) : FxPuzzleControllerBase(skill)
{
    private const int Moves = 2;

    private bool _hasMoved;

    public override void Begin() =>
        ChangeBlocks(CasterColor, Round(1), new SkillBlock(CasterColor, BlockTypeExt.Reinforced) { Value02 = Round(0, 100) });

    public override bool Answer(QVMessagePacket packet)
    {
        if (_hasMoved || packet is not QVMsgUserInputSuccessSkill done || done.EntityID != Skill.EntityId) return false;
        _hasMoved = true;
        Board.ExecuteAutoMatching(Moves, Skill.EntityId);
        return true;
    }
}
