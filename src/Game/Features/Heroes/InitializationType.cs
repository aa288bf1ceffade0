namespace Game.Features.Heroes;

/// <summary>What of a hero starts afresh, in the order of the tabs.</summary>
public enum InitializationType
{
    Level,
    Skill,
    Equipment,
}
