namespace Game.Stories.Lessons;

/// <summary>What a lesson points at.</summary>
public enum eMaskType
{
    Block = 0,
    FieldUnit = 1,
    CardUnit = 2,
    Helper = 3,
    UIPath = 4,
}
