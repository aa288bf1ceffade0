namespace Game.Battle.Skills;

/// <summary>How one colour stands to another.</summary>
public enum ElementalComparity
{
    Equivalent,
    Advantage,
    Penalty,
}
