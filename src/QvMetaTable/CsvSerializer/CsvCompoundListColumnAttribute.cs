namespace QvMetaTable.CsvSerializer;

/// <summary>
/// Fills an array of compound objects from numbered columns: <c>[CsvCompoundListColumn(3, 1)]</c> on an array
/// whose elements have the columns Type and Amount reads Type1, Amount1, Type2, Amount2, Type3 and Amount3.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class CsvCompoundListColumnAttribute(int elementCount, int baseIdx = 0) : Attribute
{
    public int ElementCount { get; } = elementCount;

    /// <summary>The number that the first element's columns end in. Below 0 the options say it.</summary>
    public int BaseIdx { get; } = baseIdx;
}
