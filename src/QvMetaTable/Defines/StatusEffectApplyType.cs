using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>How long a status effect lasts.</summary>
[CsvLenient]
public enum StatusEffectApplyType
{
    Normal = 0,
    Maintain = 1,
    Countdown = 2,
    NormalOnce = 3,
}
