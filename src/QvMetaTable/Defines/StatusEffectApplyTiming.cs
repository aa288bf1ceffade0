using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Defines;

/// <summary>On whose turn a status effect acts and counts down.</summary>
[CsvLenient]
public enum StatusEffectApplyTiming
{
    Own = 0,
    Enemy = 1,
}
