namespace QvMetaTable.CsvSerializer;

/// <summary>
/// Fills an array from numbered columns: <c>[CsvListColumn("Reward", 5, 1)]</c> reads the columns Reward1 to Reward5 into the elements 0 to 4.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CsvListColumnAttribute(string columnName, int elementCount, int baseIdx = 0) : Attribute
{
    public string ColumnName { get; } = columnName;
    public int ElementCount { get; } = elementCount;

    /// <summary>The number that the first column ends in. Below 0 the options say it.</summary>
    public int BaseIdx { get; } = baseIdx;
}
