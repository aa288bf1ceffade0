using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>How the victory condition of a tower floor compares with its value.</summary>
[CsvLenient]
public enum InequalitySign
{
    Same = 0,
    OrLess = 1,
    OrMore = 2,
}
