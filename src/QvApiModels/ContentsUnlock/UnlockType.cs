namespace QvApiModels.ContentsUnlock;

/// <summary>Whether a feature is open to the player.</summary>
public enum UnlockType
{
    Lock = 0,
    Unlock = 1,
}
