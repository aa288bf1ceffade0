namespace QvMetaTable.Defines;

/// <summary>Which picture of a unit a view shows: the small figure or the illustration.</summary>
public enum ResourceType
{
    None = 0,
    SD = 1,
    Illust = 2,
}
