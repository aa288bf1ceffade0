using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>How a package is paid.</summary>
[CsvLenient]
public enum PriceType
{
    Undefined = 0,
    Cash = 1,
    Currency = 2,
    CurrencyAndCharge = 3,
    Free = 4,
}
