using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Installs one gun, which fires at once and then at the end of some turns.</summary>
internal abstract class TurretPuzzleController(PuzzleSkill skill) : FxSetupPuzzleController(skill)
{
    private const int Turns = 4;

    private bool _isInstalled;

    protected SkillBlock Gun => new(BlockType.Gimmick, ExtType) { Value01 = Turns };

    public override bool Answer(QVMessagePacket packet)
    {
        if (packet is QVMsgUserInputSuccessSkill { ChangedBlockInfo.Count: > 0 } done && done.EntityID == Skill.EntityId) _isInstalled = true;
        return false;
    }

    /// <summary>The skill ends with the first shot, unless the board had no room for the gun.</summary>
    public override void End() => FinishedFx |= !_isInstalled;

    protected override void OnShot() => FinishedFx = true;
}
