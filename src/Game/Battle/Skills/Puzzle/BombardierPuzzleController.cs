using QvCore.Puzzle.Common;

namespace Game.Battle.Skills.Puzzle;

/// <summary>Installs an old cannon, which hits only one enemy.</summary>
internal sealed class BombardierPuzzleController(PuzzleSkill skill) : CannoneerPuzzleController(skill)
{
    protected override BlockTypeExt ExtType => BlockTypeExt.Special_OldCannon;
}
