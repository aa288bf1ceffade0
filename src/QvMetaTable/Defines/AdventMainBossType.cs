namespace QvMetaTable.Defines;

/// <summary>How strong the main boss of an advent field is.</summary>
public enum AdventMainBossType
{
    Normal = 0,
    Elite = 1,
    Raid = 2,
}
