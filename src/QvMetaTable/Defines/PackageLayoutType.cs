using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>How the package shop lays out a package.</summary>
[CsvLenient]
public enum PackageLayoutType
{
    PageType = 0,
    VerticalList = 1,
    CellList = 2,
    HorizontalList = 3,
    SeasonPass = 4,
    Invisible = 5,
    EventSeasonPass = 6,
    RelayPackage = 7,
    CustomPackage = 8,
}
