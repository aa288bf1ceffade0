using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>The main tabs of the package shop. Packages under System appear in none of them.</summary>
[CsvLenient]
public enum MainPackageCategory
{
    System = -1,
    Limited = 0,
    Normal = 1,
    Currency = 2,
    Season = 3,
    SystemAp = 4,
}
