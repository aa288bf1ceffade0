using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tests.CsvSerializer;

[CsvLenient]
public enum SampleFlags
{
    None = 0,
    First = 1,
    Second = 2,
}
