using QvCore.Puzzle.Common;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Installs a cannon anywhere on the board.</summary>
internal class CannoneerPuzzleController(PuzzleSkill skill) : TurretPuzzleController(skill)
{
    protected override QvPuzzleChunkType ChunkType => QvPuzzleChunkType.Cannoneer;

    protected override BlockTypeExt ExtType => BlockTypeExt.Special_Cannon;

    protected override void Install() => Board.ChangeBlockRandom(Gun, Source);

    protected override List<HitInfo> Shoot(QVCoordinate cell)
    {
        var battle = Skill.StageManager;
        var info = battle.GetTargetInfo(Skill.Caster.UId, 0);
        return [.. Skill.Caster.ActiveSkill!.Functions.SelectMany(function => Apply(function, battle.TeamManager.GetTargets(function, info)))];
    }
}
