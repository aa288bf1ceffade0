using Game.Battle.Units;
using QvCore.Puzzle.Common;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Installs a gatling that shoots through everybody above it.</summary>
internal sealed class LaserGunnerPuzzleController(PuzzleSkill skill) : GunnerPuzzleController(skill)
{
    protected override BlockTypeExt ExtType => BlockTypeExt.Special_EnhancedGatling;

    protected override List<UnitBase> GetTargets(int x) => Skill.StageManager.GetGunTargets(x, isThrough: true);
}
