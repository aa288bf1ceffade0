using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>The span of time for which the purchase limit of a package holds.</summary>
[CsvLenient]
public enum PackagePurchaseLimitType
{
    Undefined = 0,
    None = 1,
    Daily = 2,
    Weekly = 3,
    Monthly = 4,
    Account = 5,
    SeasonPass = 6,
    PerPeriod = 7,
    EventSeasonPass = 8,
}
