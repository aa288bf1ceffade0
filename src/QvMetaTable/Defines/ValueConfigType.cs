namespace QvMetaTable.Defines;

/// <summary>Whether a value is absolute or a percentage; in ranking rewards, whether a band counts ranks or percentiles.</summary>
public enum ValueConfigType
{
    None = 0,
    Constant = 1,
    Percentage = 2,
    Length = 3,
}
