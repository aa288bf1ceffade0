namespace QvMetaTable.Defines;

/// <summary>Whether a part of the game is closed, open, or opens on a condition.</summary>
public enum UnlockType
{
    Lock = 0,
    Unlock = 1,
    Condition = 2,
}
