using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>What a helper draw can bring.</summary>
[CsvLenient]
public enum HelperGachaType
{
    Undefined = 0,
    CustomHelper = 1,
    Item = 2,
    Currency = 3,
}
