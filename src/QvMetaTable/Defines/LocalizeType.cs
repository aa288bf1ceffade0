namespace QvMetaTable.Defines;

/// <summary>The languages of the game.</summary>
public enum LocalizeType
{
    KOR = 0,
    ENG = 1,
    CHT = 2,
    JPN = 3,
    CHS = 4,
}
