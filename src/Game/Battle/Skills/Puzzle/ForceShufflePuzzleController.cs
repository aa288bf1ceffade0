namespace Game.Battle.Skills.Puzzle;

/// <summary>Shuffles the board.</summary>
internal sealed class ForceShufflePuzzleController(PuzzleSkill skill) : FxPuzzleControllerBase(skill)
{
    public override void Begin() => Board.ProcessForceShuffle();
}
