namespace QvMetaTable.Defines;

/// <summary>Whether an active skill is a basic attack or works through the puzzle.</summary>
public enum ActiveSkillCategory
{
    Basic = 0,
    Puzzle = 1,
}
