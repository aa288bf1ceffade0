namespace Game.Stories.Lessons;

/// <summary>Where somebody stands who explains the town. The other half of the screen stays bright.</summary>
public enum eSpinePos
{
    Full = 0,
    Top = 1,
    Bottom = 2,
}
