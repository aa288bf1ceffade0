namespace QvMetaTable.Tests.CsvSerializer;

public enum SampleKind
{
    None = 0,
    First = 1,
    Second = 2,
}
