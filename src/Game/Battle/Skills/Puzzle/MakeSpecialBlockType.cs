namespace Game.Battle.Skills.Puzzle;

/// <summary>Who has made special blocks. The message about their end repeats it.</summary>
internal enum MakeSpecialBlockType
{
    Helper,
    Rocketeer,
    Venaka,
}
