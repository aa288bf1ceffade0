using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>Whether a product grants a fixed amount or fills the action points up.</summary>
[CsvLenient]
public enum ProductAmountType
{
    APFull = 0,
    Normal = 1,
}
