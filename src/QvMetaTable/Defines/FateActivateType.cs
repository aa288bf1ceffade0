namespace QvMetaTable.Defines;

/// <summary>How a level of a fate is reached.</summary>
public enum FateActivateType
{
    None = 0,
    FateHeroCollection = 1,
    FateHeroPromote = 2,
}
