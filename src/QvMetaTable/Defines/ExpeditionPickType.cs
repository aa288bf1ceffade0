namespace QvMetaTable.Defines;

/// <summary>How a reward of an expedition is drawn; Restore puts the drawn entry back.</summary>
public enum ExpeditionPickType
{
    Fix = 0,
    RandomRestoreExtract = 1,
    RandomNonRestoreExtract = 2,
}
