namespace QvMetaTable.Defines;

/// <summary>How big a fight with an enemy is.</summary>
public enum BossType
{
    None = 0,
    Elite = 1,
    Boss = 2,
    Giant = 3,
    Length = 4,
}
