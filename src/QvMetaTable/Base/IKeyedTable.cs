namespace QvMetaTable.Base;

/// <summary>A table with one row for each key.</summary>
internal interface IKeyedTable
{
    /// <summary>A line for each row whose key an earlier row has as well. Empty when there is none.</summary>
    string RepeatedKeys { get; }
}
